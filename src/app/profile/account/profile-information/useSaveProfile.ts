import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { withTimeout } from '@/app/frame/requests/withTimeout';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { useUpdateUser } from '@/app/sign-in/account-changes/useUpdateUser';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import {
  addressInput,
  editsOf,
  profileSchema,
  storedValues,
  type ProfileValues,
} from './profileForm';
import { useModifyAddress } from './useModifyAddress';
import type { StoredProfile } from './useStoredProfile';

export function useSaveProfile({ savedValues, accept }: StoredProfile) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { user, refetchAccounts, recheckAccounts } = useAccounts();
  const { updateUser } = useUpdateUser(Navigation.ProfileInformation);
  const { modifyAddress } = useModifyAddress(Navigation.ProfileInformation);
  const openMfaVerification = useOpenMfaVerification();
  const untilLeft = useUntilLeft();
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  // A save can fail after the new e-mail address has been taken: the answer lost, or the home refused.
  const [newEmail, setNewEmail] = useState<string | null>(null);
  const hasEmailToVerify = newEmail !== null && newEmail === savedValues.email;

  // A save without an answer may be stored. What it changed is the user's still, also if typed back.
  const [unheard] = useState(() => new Set<keyof ProfileValues>());

  const editedIn = (values: ProfileValues) =>
    profileSchema
      .keyof()
      .options.filter((field) => values[field] !== savedValues[field] || unheard.has(field));

  async function send(values: ProfileValues, edited: (keyof ProfileValues)[]) {
    // Every field is sent, and another device or support may have changed what the user has not.
    const reread = withTimeout(recheckAccounts(), 5_000, 'Too late').catch(() => null);
    const fresh = await untilLeft(reread);
    const latest = fresh ? storedValues(fresh) : savedValues;
    const edits = editsOf(values, edited);
    const { firstName, lastName, email, ...residence } = { ...latest, ...edits };
    const person = { firstName, lastName, email };
    // What could not be read is not written back.
    const isKnown = ([field]: [string, unknown]) => fresh || field in edits;
    const change = Object.fromEntries(Object.entries(person).filter(isKnown));
    const isEmailNew = email !== latest.email || (newEmail !== null && newEmail === latest.email);
    if (isEmailNew) setNewEmail(email);

    const attempt = await updateUser({ input: { user: { id: user?.id, ...change } } });
    if (!attempt) accept(person);
    if (fresh || 'country' in edits) await modifyAddress(addressInput(residence));
    accept(residence);
    unheard.clear();
    return { attempt, change, isEmailNew };
  }

  function save(values: ProfileValues) {
    const edited = editedIn(values);

    return submit(() => send(values, edited), {
      async onSuccess({ attempt, change, isEmailNew }) {
        if (attempt) {
          setNewEmail(null);
          const mfaMutationType = MfaMutation.UpdateUser;
          openMfaVerification(attempt, { mfaMutationType, username: savedValues.email, ...change });
        } else if (isEmailNew) {
          // The new address has to be verified, whether or not the reload works.
          await refetchAccounts().catch(() => undefined);
          setNewEmail(null);
          navigation.navigate(Navigation.ContactInformationVerification);
        } else {
          enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
        }
      },
      onFailure({ kind, text, handled }) {
        // Nothing of a refused save is stored, but an earlier one may be.
        if (kind !== 'refused') edited.forEach((field) => unheard.add(field));
        if (!handled) enqueueSnackbar({ body: text });
      },
    });
  }

  return { save, saving: busy, hasEmailToVerify };
}
