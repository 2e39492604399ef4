import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useInFlight } from '@/app/frame/requests/useInFlight';
import { storedValues, type ProfileValues } from './profileForm';

/** What the backend holds of the user, read again each time the screen comes into view. */
export function useStoredProfile() {
  const { user, refetchAccounts } = useAccounts();
  const [reloading, whileReloading] = useInFlight();
  const [reloadFailed, setReloadFailed] = useState(false);
  // What a save was granted holds until the accounts next answer, for their reload may fail.
  const [accepted, setAccepted] = useState({ user, values: {} as Partial<ProfileValues> });
  if (accepted.user !== user) setAccepted({ user, values: {} });

  const reload = () =>
    whileReloading(refetchAccounts()).then(
      () => setReloadFailed(false),
      () => setReloadFailed(true),
    );
  useOnFocus(reload);

  return {
    savedValues: { ...storedValues(user), ...accepted.values },
    accept: (values: Partial<ProfileValues>) =>
      setAccepted((earlier) => ({ ...earlier, values: { ...earlier.values, ...values } })),
    reloading,
    reloadFailed,
    reload,
  };
}

export type StoredProfile = ReturnType<typeof useStoredProfile>;
