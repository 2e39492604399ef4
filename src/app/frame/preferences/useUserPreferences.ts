import { createContext, use } from 'react';
import type { createPreferenceSetters } from './createPreferenceSetters';
import type { readPreferences } from './userPreferences';

type UserPreferencesContextValue = ReturnType<typeof readPreferences> &
  ReturnType<typeof createPreferenceSetters>;

export const UserPreferencesContext = createContext<UserPreferencesContextValue | null>(null);

export function useUserPreferences() {
  const preferences = use(UserPreferencesContext);
  if (!preferences) {
    throw new Error('useUserPreferences must be used within an UserPreferencesProvider');
  }
  return preferences;
}
