import { useFormState, useWatch, type UseFormReturn } from 'react-hook-form';
import { Countries } from '@/app/identity/countries/Countries';
import { states } from '@/app/ui/format/states';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { regionFor, type ProfileValues } from './profileForm';
import { ProfileItem } from './ProfileItem';

const { SETTINGS } = strings;

const OPTIONAL_LINES = [
  { name: 'address', label: SETTINGS.ADDRESS },
  { name: 'aptSuite', label: SETTINGS.APT_SUITE },
  { name: 'city', label: SETTINGS.CITY },
] as const;

interface AddressFieldsProps {
  form: UseFormReturn<ProfileValues>;
  savedValues: ProfileValues;
}

export function AddressFields({ form, savedValues }: AddressFieldsProps) {
  const { control, setValue, trigger } = form;
  const { colors } = useTheme();
  const { errors } = useFormState({ control });
  const country = useWatch({ control, name: 'country' });
  const dropdown = {
    control,
    searchable: true,
    autoScroll: true,
    containerStyle: { backgroundColor: colors.background },
  };

  function followCountry(chosen: string) {
    const { state, zipCode } = regionFor(chosen, savedValues);
    setValue('state', state);
    setValue('zipCode', zipCode);
    void trigger();
  }

  return (
    <>
      <FormDropdown
        {...dropdown}
        name="country"
        label={SETTINGS.COUNTRY}
        labelDecorator={SETTINGS.REQUIRED}
        items={Countries.dropDownItems}
        onSelectItem={({ value }) => followCountry(value)}
      />
      {country === 'US' && (
        <>
          {OPTIONAL_LINES.map((line) => (
            <ProfileItem
              key={line.name}
              control={control}
              labelDecorator={SETTINGS.OPTIONAL}
              {...line}
            />
          ))}
          <FormDropdown {...dropdown} name="state" label={SETTINGS.STATE} items={states} />
          <ProfileItem
            control={control}
            name="zipCode"
            label={SETTINGS.ZIP_CODE}
            // Shown before the field is touched: the user may have been sent here to put it right.
            error={errors.zipCode?.message}
          />
        </>
      )}
    </>
  );
}
