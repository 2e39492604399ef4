import { useState } from 'react';
import { validationSchema } from './validationSchema';

/** A six-digit code that is checked only when it is submitted. */
export function useCodeForm(onSubmit: (code: string) => unknown) {
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();

  function submitCode(entered: string) {
    const issue = validationSchema.safeParse(entered).error?.issues[0];
    setError(issue?.message);
    if (!issue) onSubmit(entered);
  }

  return {
    /** For a `CodeField`. */
    field: { error, onTextChange: setCode, onFilled: submitCode },
    submit: () => submitCode(code),
  };
}
