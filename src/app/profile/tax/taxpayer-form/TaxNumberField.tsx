import { useState, type ComponentProps } from 'react';
import { useController } from 'react-hook-form';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { editTaxNumber, isStored, type TaxNumberKind } from './taxNumbers';
import type { TaxPayerValues } from './taxPayerValues';

interface TaxNumberFieldProps extends ComponentProps<typeof FormTextInput<TaxPayerValues>> {
  kind: TaxNumberKind;
  /** The masked number that the backend holds. */
  stored: string | null | undefined;
}

export function TaxNumberField({ kind, stored, onFocus, ...props }: TaxNumberFieldProps) {
  const { field } = useController({ control: props.control, name: props.name });
  const [isFocused, setIsFocused] = useState(false);

  function dropExtraDigits() {
    const { value } = field;
    if (value.length > kind.length && !isStored(value, stored)) {
      field.onChange(value.slice(0, kind.length));
    }
  }

  return (
    <FormTextInput
      {...props}
      keyboardType="number-pad"
      autoComplete="off"
      autoCorrect={false}
      placeholder={isFocused ? undefined : (stored ?? undefined)}
      format={(typed, current) => editTaxNumber(kind, { typed, current, stored })}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={() => {
        setIsFocused(false);
        dropExtraDigits();
      }}
    />
  );
}
