import { zodResolver } from '@hookform/resolvers/zod';
import { useController, useForm } from 'react-hook-form';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { useFollowSavedValues } from '@/app/ui/forms/useFollowSavedValues';
import { BackButton } from '@/app/ui/header/BackButton';
import { PhoneNumberInput } from '@/app/ui/inputs/phone/PhoneNumberInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useUserReload } from '../useUserReload';
import { canBeVerified, initialPhoneValues, phoneSchema } from './phoneForm';
import { useSavePhone } from './useSavePhone';

const { RESULTS, SECURITY } = strings;

export function EditMobilePhone() {
  const accounts = useAccounts();
  const savedValues = initialPhoneValues(accounts);
  const { reloading, reloadFailed, reload } = useUserReload();
  const { save, loading } = useSavePhone();

  const form = useForm({
    resolver: zodResolver(phoneSchema),
    defaultValues: savedValues,
    mode: 'onTouched',
  });
  const { control, handleSubmit } = form;
  useFollowSavedValues(form, savedValues, {
    whole: ['phoneNumber', 'country'],
    isInDoubt: loading || accounts.accountsInDoubt,
  });
  const { field: number, fieldState } = useController({ control, name: 'phoneNumber' });
  const { field: country } = useController({ control, name: 'country' });
  const error = fieldState.error?.message;
  // An unedited number has to be up to date: the MFA codes go there.
  const submit = reloadFailed ? reload : handleSubmit(save);
  const isBusy = loading || reloading;

  return (
    <ScreenLayout
      testID="editMobilePhoneScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.EditMobilePhone)}
      toolbarButton={
        <ToolbarButton title={SECURITY.SAVE_CHANGES} loading={isBusy} onPress={submit} />
      }
      pinnedBottomComponent={
        <AppButton py1 title={SECURITY.SAVE_CHANGES} loading={isBusy} onPress={submit} />
      }
    >
      {reloadFailed && <LoadFailure inset message={RESULTS.ERROR_MESSAGE} onRetry={reload} />}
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
      <TextInputHint unmask errorHint={Boolean(error)} errorText={error}>
        {!canBeVerified(country.value) && SECURITY.NON_US_PHONE_NUMBER_MESSAGE}
      </TextInputHint>
    </ScreenLayout>
  );
}
