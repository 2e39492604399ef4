import { useImperativeHandle, useRef } from 'react';
import { useController, useFormState, type Control } from 'react-hook-form';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { MaskedTextInput } from '@/app/ui/inputs/text/MaskedTextInput';
import type { TextInputProps } from '@/app/ui/inputs/text/TextInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { KYCKeys } from '../kyc-form/KYCKeys';
import type { PersonalForm } from './personalSchema';

const { VERIFY_ACCOUNT } = strings;

const PARTS = [
  { name: KYCKeys.BirthMonth, label: VERIFY_ACCOUNT.MONTH, mask: '[00]' },
  { name: KYCKeys.BirthDay, label: VERIFY_ACCOUNT.DAY, mask: '[00]' },
  { name: KYCKeys.BirthYear, label: VERIFY_ACCOUNT.YEAR, mask: '[0000]' },
];

interface BirthDateFieldsProps {
  control: Control<PersonalForm>;
  inOrder: (name: keyof PersonalForm) => TextInputProps;
}

/** Month, day and year side by side, over one line for the first of their errors. */
export function BirthDateFields({ control, inOrder }: BirthDateFieldsProps) {
  const { errors } = useFormState({ control });
  const error = (errors.birthMonth ?? errors.birthDay ?? errors.birthYear)?.message;

  return (
    <Block>
      <CustomText unmask bold role="heading">
        {VERIFY_ACCOUNT.DOB}
      </CustomText>
      <CustomText unmask small italic light mb1>
        {VERIFY_ACCOUNT.DOB_FORMAT}
      </CustomText>
      <Block row style={styles.row}>
        {PARTS.map((part) => (
          <DatePart key={part.name} control={control} {...inOrder(part.name)} {...part} />
        ))}
      </Block>
      <TextInputHint errorHint={Boolean(error)} errorText={error} />
    </Block>
  );
}

interface DatePartProps extends TextInputProps {
  control: Control<PersonalForm>;
  name: keyof PersonalForm;
  mask: string;
}

function DatePart({ control, name, ...inputProps }: DatePartProps) {
  const { field, fieldState } = useController({ control, name });
  const { ref: registerField, value, onChange, onBlur } = field;
  const inputRef = useRef<TextInputInstance>(null);
  useImperativeHandle(registerField, () => inputRef.current);

  return (
    <MaskedTextInput
      {...inputProps}
      ref={inputRef}
      testID={`${name}Input`}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      isError={fieldState.invalid}
      accessibilityHint={fieldState.error?.message}
      containerStyle={styles.part}
      style={styles.digits}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 16 },
  part: { flex: 1 },
  digits: { textAlign: 'center' },
});
