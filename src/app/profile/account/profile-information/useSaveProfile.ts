import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useUpdateUser } from '@/app/sign-in/account-changes/useUpdateUser';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { addressInput, storedValues, type ProfileValues } from './profileForm';
import { useModifyAddress } from './useModifyAddress';

export function useSaveProfile() {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { user, email: storedEmail, refetchAccounts } = useAccounts();
  const { updateUser } = useUpdateUser(Navigation.ProfileInformation);
  const { modifyAddress } = useModifyAddress(Navigation.ProfileInformation);
  const openMfaVerification = useOpenMfaVerification();
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  // What the backend has accepted here. It holds even when the accounts could not be reloaded.
  const [accepted, setAccepted] = useState<Partial<ProfileValues>>({});

  useOnFocus(() => refetchAccounts());

  async function send(values: ProfileValues) {
    const { firstName, lastName, email, ...residence } = values;
    const person = { firstName, lastName, email };

    const attempt = await updateUser({ input: { user: { id: user?.id, ...person } } });
    if (!attempt) setAccepted((earlier) => ({ ...earlier, ...person }));
    await modifyAddress(addressInput(values));
    // What the MFA screen goes on to save can only be learnt from the accounts.
    setAccepted(attempt ? residence : values);
    return { attempt, person };
  }

  const save = (values: ProfileValues) =>
    submit(() => send(values), {
      async onSuccess({ attempt, person }) {
        if (attempt) {
          const mfaMutationType = MfaMutation.UpdateUser;
          openMfaVerification(attempt, { mfaMutationType, username: storedEmail, ...person });
        } else if (person.email === storedEmail) {
          void refetchAccounts();
          enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
        } else {
          // The new address has to be verified, whether or not the reload works.
          await refetchAccounts().catch(() => undefined);
          navigation.navigate(Navigation.ContactInformationVerification);
        }
      },
      onFailure: ({ text, handled }) => handled || enqueueSnackbar({ body: text }),
    });

  return { save, saving: busy, savedValues: { ...storedValues(user), ...accepted } };
}
