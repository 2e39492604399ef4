import { zodResolver } from '@hookform/resolvers/zod';
import { useController, useForm } from 'react-hook-form';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { PhoneNumberInput } from '@/app/ui/inputs/phone/PhoneNumberInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { canBeVerified, initialPhoneValues, phoneSchema } from './phoneForm';
import { useSavePhone } from './useSavePhone';

const { SECURITY } = strings;

export function EditMobilePhone() {
  const accounts = useAccounts();
  const { save, loading } = useSavePhone();

  const { control, handleSubmit } = useForm({
    resolver: zodResolver(phoneSchema),
    defaultValues: initialPhoneValues(accounts),
    mode: 'onTouched',
  });
  const { field: number, fieldState } = useController({ control, name: 'phoneNumber' });
  const { field: country } = useController({ control, name: 'country' });
  const error = fieldState.error?.message;
  const submit = handleSubmit(save);

  return (
    <ScreenLayout
      testID="editMobilePhoneScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.EditMobilePhone)}
      toolbarButton={
        <ToolbarButton title={SECURITY.SAVE_CHANGES} loading={loading} onPress={submit} />
      }
      pinnedBottomComponent={
        <AppButton py1 title={SECURITY.SAVE_CHANGES} loading={loading} onPress={submit} />
      }
    >
      <CustomText unmask mb1>
        {SECURITY.PHONE_NUMBER}
      </CustomText>
      <PhoneNumberInput
        value={number.value}
        onChangePhoneNumber={number.onChange}
        onBlur={number.onBlur}
        selectedCountry={country.value}
        onChangeSelectedCountry={country.onChange}
        isError={Boolean(error)}
      />
      <TextInputHint errorHint={Boolean(error)} errorText={error}>
        {!canBeVerified(country.value) && SECURITY.NON_US_PHONE_NUMBER_MESSAGE}
      </TextInputHint>
    </ScreenLayout>
  );
}
