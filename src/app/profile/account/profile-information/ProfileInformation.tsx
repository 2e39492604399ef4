import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useUnsavedChangesGuard } from '@/app/frame/navigation/useUnsavedChangesGuard';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { IncompleteFormHint } from '../../IncompleteFormHint';
import { MfaNote } from '../security/MfaNote';
import { AddressFields } from './AddressFields';
import { PhoneRow } from './PhoneRow';
import { hasChanges, profileSchema } from './profileForm';
import { ProfileItem } from './ProfileItem';
import { ProfileSection } from './ProfileSection';
import { useSaveProfile } from './useSaveProfile';

const { SETTINGS } = strings;

export function ProfileInformation() {
  const { isMfaEnabled } = useAccounts();
  const { save, saving, savedValues } = useSaveProfile();

  const form = useForm({
    resolver: zodResolver(profileSchema),
    defaultValues: savedValues,
    mode: 'all',
  });
  const { control, handleSubmit, trigger } = form;
  const values = useWatch({ control });
  const hasUnsavedChanges = hasChanges(values, savedValues);
  const submit = handleSubmit(save);

  useUnsavedChangesGuard(hasUnsavedChanges);
  // An incomplete address on file shows its errors at once.
  useEffect(() => void trigger(), [trigger]);

  return (
    <ScreenLayout
      testID="personalInformationScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ProfileInformation)}
      loading={saving}
      toolbarButton={
        <ToolbarButton
          testID="saveToolbarButton"
          title={SETTINGS.SAVE}
          onPress={() => hasUnsavedChanges && submit()}
        />
      }
      pinnedBottomComponent={
        hasUnsavedChanges && (
          <>
            {!profileSchema.safeParse(values).success && <IncompleteFormHint />}
            <AppButton py1 testID="saveButton" title={SETTINGS.SAVE} onPress={submit} />
          </>
        )
      }
    >
      <ProfileSection title={SETTINGS.PERSONAL_INFO}>
        <ProfileItem control={control} name="firstName" label={SETTINGS.FIRST_NAME} />
        <ProfileItem control={control} name="lastName" label={SETTINGS.LAST_NAME} />
      </ProfileSection>
      <ProfileSection title={SETTINGS.CONTACT_INFO}>
        <ProfileItem
          control={control}
          name="email"
          label={SETTINGS.EMAIL}
          autoCapitalize="none"
          autoCorrect={false}
        />
        <PhoneRow />
        {isMfaEnabled && <MfaNote />}
      </ProfileSection>
      <ProfileSection title={SETTINGS.ADDRESS_INFO}>
        <AddressFields form={form} savedValues={savedValues} />
      </ProfileSection>
    </ScreenLayout>
  );
}
