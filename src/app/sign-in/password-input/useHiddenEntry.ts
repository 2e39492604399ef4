import { useState } from 'react';

/** The props that turn a text field into a password field with a show/hide control. */
export function useHiddenEntry() {
  const [hidePassword, setHidePassword] = useState(true);

  return {
    hidePassword,
    setHidePassword,
    secureTextEntry: hidePassword,
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: 'new-password',
  } as const;
}
