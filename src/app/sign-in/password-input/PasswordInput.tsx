import { TextInput, type TextInputProps } from '@/app/ui/inputs/text/TextInput';
import { Block } from '@/app/ui/layout/Block';
import { useHiddenEntry } from './useHiddenEntry';

interface PasswordInputProps extends Omit<TextInputProps, 'error' | 'isError' | 'onChangeText'> {
  /** Gives the field its error look. */
  error?: boolean;
  handlePasswordChange?: (password: string) => void;
  onPasswordTouchEnd?: () => void;
}

/** A password field that the caller controls. Inside a form, use `FormPasswordInput`. */
export function PasswordInput({
  error,
  handlePasswordChange,
  onPasswordTouchEnd,
  ...props
}: PasswordInputProps) {
  const hiddenEntry = useHiddenEntry();

  return (
    <Block fullWidth my1>
      <TextInput
        {...props}
        {...hiddenEntry}
        isError={error}
        onChangeText={handlePasswordChange}
        onTouchEnd={onPasswordTouchEnd}
      />
    </Block>
  );
}
