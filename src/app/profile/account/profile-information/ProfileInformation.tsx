import { useWatch } from 'react-hook-form';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useUnsavedChangesGuard } from '@/app/frame/navigation/useUnsavedChangesGuard';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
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
import { useProfileForm } from './useProfileForm';
import { useSaveProfile } from './useSaveProfile';
import { useStoredProfile } from './useStoredProfile';

const { RESULTS, SETTINGS } = strings;

export function ProfileInformation() {
  const { isMfaEnabled } = useAccounts();
  const stored = useStoredProfile();
  const { savedValues, reloading, reloadFailed, reload } = stored;
  const { save, saving, hasEmailToVerify } = useSaveProfile(stored);
  const form = useProfileForm(savedValues, saving || reloading || reloadFailed);
  const { control, handleSubmit, getValues, setValue } = form;
  const values = useWatch({ control });
  const hasUnsavedChanges = hasChanges(values, savedValues) || hasEmailToVerify;

  function submit() {
    // A save sends every field, so the unedited ones have to be up to date first.
    if (reloadFailed) return reload();
    // A pasted address often brings a blank.
    setValue('email', getValues('email')?.trim() ?? null);
    return handleSubmit(save)();
  }

  useUnsavedChangesGuard(hasUnsavedChanges);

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
          loading={reloading}
          onPress={() => hasUnsavedChanges && submit()}
        />
      }
      pinnedBottomComponent={
        hasUnsavedChanges && (
          <>
            {!profileSchema.safeParse(values).success && <IncompleteFormHint />}
            <AppButton
              py1
              testID="saveButton"
              title={SETTINGS.SAVE}
              loading={reloading}
              onPress={submit}
            />
          </>
        )
      }
    >
      {reloadFailed && <LoadFailure inset message={RESULTS.ERROR_MESSAGE} onRetry={reload} />}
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
