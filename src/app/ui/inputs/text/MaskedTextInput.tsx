import { applyMask } from './applyMask';
import { TextInput, type TextInputProps } from './TextInput';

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
  return (
    <TextInput
      keyboardType="number-pad"
      {...inputProps}
      value={applyMask(value ?? '', mask)}
      onChangeText={(text) => onChangeText?.(applyMask(text, mask))}
    />
  );
}
