import { useState } from 'react';
import { digitsOf } from './digitsOf';
import { TextInput, type TextInputProps } from './TextInput';

interface NumericInputProps extends Omit<TextInputProps, 'onChangeText'> {
  onNumericValueChange: (digits: string) => void;
}

/**
 * A field that keeps only digits. It shows them until the caller passes a new `value`, which may be
 * the same digits reformatted.
 */
export function NumericInput({ value, onNumericValueChange, ...inputProps }: NumericInputProps) {
  const [shown, setShown] = useState({ value, text: value ?? '' });
  if (shown.value !== value) setShown({ value, text: value ?? '' });

  function keepDigits(text: string) {
    const digits = digitsOf(text);
    setShown({ value, text: digits });
    onNumericValueChange(digits);
  }

  return (
    <TextInput
      keyboardType="number-pad"
      {...inputProps}
      value={shown.text}
      onChangeText={keepDigits}
    />
  );
}
