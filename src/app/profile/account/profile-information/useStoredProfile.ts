import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useUserReload } from '../useUserReload';
import { storedValues, type ProfileValues } from './profileForm';

/** What the backend holds of the user, read again each time the screen comes into view. */
export function useStoredProfile() {
  const { user } = useAccounts();
  const userReload = useUserReload();
  // What a save was granted holds until the accounts next answer, for their reload may fail.
  const [accepted, setAccepted] = useState({ user, values: {} as Partial<ProfileValues> });
  if (accepted.user !== user) setAccepted({ user, values: {} });

  return {
    savedValues: { ...storedValues(user), ...accepted.values },
    accept: (values: Partial<ProfileValues>) =>
      setAccepted((earlier) => ({ ...earlier, values: { ...earlier.values, ...values } })),
    ...userReload,
  };
}

export type StoredProfile = ReturnType<typeof useStoredProfile>;
