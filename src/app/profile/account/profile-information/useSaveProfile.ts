import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useUpdateUser } from '@/app/sign-in/account-changes/useUpdateUser';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { addressInput, type ProfileValues } from './profileForm';
import { useModifyAddress } from './useModifyAddress';
import type { StoredProfile } from './useStoredProfile';

export function useSaveProfile({ savedValues, accept }: StoredProfile) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { user, refetchAccounts } = useAccounts();
  const { updateUser } = useUpdateUser(Navigation.ProfileInformation);
  const { modifyAddress } = useModifyAddress(Navigation.ProfileInformation);
  const openMfaVerification = useOpenMfaVerification();
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  // A save can fail after the new e-mail address has been taken: the answer lost, or the home refused.
  const [newEmail, setNewEmail] = useState<string | null>(null);
  const hasEmailToVerify = newEmail !== null && newEmail === savedValues.email;

  async function send(values: ProfileValues) {
    const { firstName, lastName, email } = values;
    const { address, aptSuite, city, state, zipCode, country } = values;
    const person = { firstName, lastName, email };
    const residence = { address, aptSuite, city, state, zipCode, country };
    const isEmailNew = hasEmailToVerify || email !== savedValues.email;
    if (isEmailNew) setNewEmail(email);

    const attempt = await updateUser({ input: { user: { id: user?.id, ...person } } });
    if (!attempt) accept(person);
    await modifyAddress(addressInput(residence));
    accept(residence);
    return { attempt, person, isEmailNew };
  }

  const save = (values: ProfileValues) =>
    submit(() => send(values), {
      async onSuccess({ attempt, person, isEmailNew }) {
        if (attempt) {
          setNewEmail(null);
          const mfaMutationType = MfaMutation.UpdateUser;
          openMfaVerification(attempt, { mfaMutationType, username: savedValues.email, ...person });
        } else if (isEmailNew) {
          // The new address has to be verified, whether or not the reload works.
          await refetchAccounts().catch(() => undefined);
          setNewEmail(null);
          navigation.navigate(Navigation.ContactInformationVerification);
        } else {
          enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
        }
      },
      onFailure: ({ text, handled }) => handled || enqueueSnackbar({ body: text }),
    });

  return { save, saving: busy, hasEmailToVerify };
}
