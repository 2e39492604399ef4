import type { PropsWithChildren } from 'react';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useAccounts } from '../accounts/useAccounts';
import { useStoredValue } from '../storage/useStoredValue';
import { createPreferenceSetters } from './createPreferenceSetters';
import { readPreferences, recordOf, storedPreferences } from './userPreferences';
import { UserPreferencesContext } from './useUserPreferences';

export function UserPreferencesProvider({ children }: PropsWithChildren) {
  const { uuid, accountSecureId } = useAccounts();
  const { parseAndLogError } = useParseError();
  const { value: everyone, loaded, controls } = useStoredValue(storedPreferences, parseAndLogError);

  // A write before the read would wipe out what other users of this device have chosen.
  const owner = loaded ? uuid : null;
  const preferences = {
    ...readPreferences(owner ? recordOf(everyone, owner) : null, accountSecureId),
    ...createPreferenceSetters(controls, owner, accountSecureId),
  };
  return <UserPreferencesContext value={preferences}>{children}</UserPreferencesContext>;
}
