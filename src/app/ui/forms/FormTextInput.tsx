import { useImperativeHandle, useRef } from 'react';
import {
  useController,
  type Control,
  type FieldPathByValue,
  type FieldValues,
} from 'react-hook-form';
import { View, type TextInputInstance } from 'react-native';
import { withLatinDigits } from '@/app/ui/inputs/text/digitsOf';
import { MaskedTextInput } from '@/app/ui/inputs/text/MaskedTextInput';
import { TextInput, type TextInputProps } from '@/app/ui/inputs/text/TextInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { useCaretAmongDigits } from '@/app/ui/inputs/text/useCaretAmongDigits';

interface FormTextInputProps<Values extends FieldValues, Submitted> extends Omit<
  TextInputProps,
  'value' | 'defaultValue'
> {
  control: Control<Values, unknown, Submitted>;
  name: FieldPathByValue<Values, string | null | undefined>;
  /** Makes the field a `MaskedTextInput`. */
  mask?: string;
  /** Groups the digits that were typed, where a mask cannot. */
  format?: (typed: string, current: string) => string;
  /** An error from outside the form, such as the server's. The form's own error wins over it. */
  error?: string;
  /** Help shown under the field while it has no error. */
  hint?: string;
}

/**
 * A text field bound to a form. Its error shows once the field has been left or the form submitted,
 * on a line that is always there, so the form does not jump. `form.setFocus(name)` focuses it.
 */
export function FormTextInput<Values extends FieldValues, Submitted = Values>({
  control,
  name,
  mask,
  format,
  error: outsideError,
  hint,
  containerStyle,
  onChangeText,
  onBlur,
  ref,
  ...props
}: FormTextInputProps<Values, Submitted>) {
  const { field, fieldState, formState } = useController({ control, name });
  const { ref: registerField, value, onChange, onBlur: markTouched } = field;

  const fieldRef = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(
    ref,
    () => fieldRef.current,
  );
  useImperativeHandle(registerField, () => fieldRef.current);

  const caretProps = useCaretAmongDigits(value ?? '');
  const ownError = fieldState.isTouched || formState.isSubmitted ? fieldState.error : undefined;
  const error = ownError?.message ?? outsideError;

  const inputProps: TextInputProps = {
    testID: `${name}Input`,
    isError: Boolean(ownError ?? outsideError),
    // A failed submit focuses the first such field, where a screen reader then says what is wrong.
    accessibilityHint: error,
    ...props,
    ...(format && caretProps),
    value: value ?? '',
    onChangeText(typed) {
      const text = props.keyboardType === 'number-pad' ? withLatinDigits(typed) : typed;
      onChange(format ? format(text, value ?? '') : text);
      onChangeText?.(text);
    },
    onBlur(event) {
      markTouched();
      onBlur?.(event);
    },
  };

  return (
    <View style={containerStyle}>
      {mask ? (
        <MaskedTextInput {...inputProps} ref={fieldRef} mask={mask} />
      ) : (
        <TextInput {...inputProps} ref={fieldRef} />
      )}
      <TextInputHint errorHint={Boolean(error)} errorText={error}>
        {hint}
      </TextInputHint>
    </View>
  );
}
