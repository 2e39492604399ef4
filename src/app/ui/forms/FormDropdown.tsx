import type { ComponentProps } from 'react';
import {
  useController,
  type Control,
  type FieldPathByValue,
  type FieldValues,
} from 'react-hook-form';
import { View } from 'react-native';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { CustomText } from '@/app/ui/text/CustomText';

interface FormDropdownProps<Values extends FieldValues, Submitted> extends Omit<
  ComponentProps<typeof Dropdown>,
  'value' | 'aria-label'
> {
  control: Control<Values, unknown, Submitted>;
  name: FieldPathByValue<Values, string | null | undefined>;
  label: string;
  /** Follows the label in italics, such as "(required)". */
  labelDecorator?: string;
}

/** A labelled dropdown bound to a form, laid out like `FormTextInput`. */
export function FormDropdown<Values extends FieldValues, Submitted = Values>({
  control,
  name,
  label,
  labelDecorator,
  onSelectItem,
  ...props
}: FormDropdownProps<Values, Submitted>) {
  const { field, fieldState } = useController({ control, name });
  const error = fieldState.error?.message;

  return (
    <View>
      <CustomText unmask defaultLineHeight mb1>
        {label}
        {labelDecorator ? (
          <CustomText unmask noContainer lightItalic defaultLineHeight>
            {` ${labelDecorator}`}
          </CustomText>
        ) : null}
      </CustomText>
      <Dropdown
        testID={`${name}Dropdown`}
        aria-label={label}
        mb1={false}
        isError={Boolean(error)}
        {...props}
        value={field.value}
        onSelectItem={(item) => {
          field.onChange(item.value);
          onSelectItem?.(item);
        }}
      />
      <TextInputHint errorHint={Boolean(error)} errorText={error} />
    </View>
  );
}
