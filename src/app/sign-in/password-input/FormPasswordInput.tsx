import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { Block } from '@/app/ui/layout/Block';
import { useHiddenEntry } from './useHiddenEntry';

/** A password field bound to a form, with the form's error under it. */
export function FormPasswordInput<Values extends FieldValues, Submitted = Values>(
  props: ComponentProps<typeof FormTextInput<Values, Submitted>>,
) {
  const hiddenEntry = useHiddenEntry();

  return (
    <Block fullWidth my1>
      <FormTextInput {...props} {...hiddenEntry} />
    </Block>
  );
}
