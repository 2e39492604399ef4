import { applyMask } from './applyMask';
import { TextInput, type TextInputProps } from './TextInput';
import { useCaretAmongDigits } from './useCaretAmongDigits';

interface MaskedTextInputProps extends TextInputProps {
  /** Digit positions in square brackets, fixed characters outside: "[00]-[0000000]". */
  mask: string;
}

/** Reports the text as shown, fixed characters included. It may be shorter than its mask. */
export function MaskedTextInput({
  mask,
  value,
  onChangeText,
  ...inputProps
}: MaskedTextInputProps) {
  const shown = applyMask(value ?? '', mask);
  const caretProps = useCaretAmongDigits(shown);

  return (
    <TextInput
      keyboardType="number-pad"
      {...inputProps}
      {...caretProps}
      value={shown}
      onChangeText={(text) => onChangeText?.(applyMask(text, mask))}
    />
  );
}
