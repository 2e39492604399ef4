import type { PredefinedInvestmentStrategyName } from '@/app/vocabulary';
import type { StoredValueControls } from '../storage/useStoredValue';
import { type PreferencesByUser, recordOf, type UserPreferencesRecord } from './userPreferences';

type Changes = Partial<UserPreferencesRecord>;

/** Without a uuid no setter does anything; without an account only the one that needs none works. */
export function createPreferenceSetters(
  everyone: StoredValueControls<PreferencesByUser>,
  uuid: string | null,
  accountId: string | null,
) {
  function change(changes: Changes) {
    if (!uuid) return;
    const before = everyone.latest();
    const after = { ...before, [uuid]: { ...recordOf(before, uuid), ...changes } };
    if (JSON.stringify(after) !== JSON.stringify(before)) everyone.set(after);
  }

  function changeWithAccount(changes: Changes) {
    if (accountId) change(changes);
  }

  return {
    setDoNotSoftPromptPushNotificationsAgain: (doNotSoftPromptPushNotificationsAgain: boolean) =>
      changeWithAccount({ doNotSoftPromptPushNotificationsAgain }),
    setShowLroImages: (showLroImages: boolean) => changeWithAccount({ showLroImages }),
    setSoftPromptCount: (softPromptCount: number) => changeWithAccount({ softPromptCount }),
    setFailedFundsTransferDismissedAt: (date: Date) =>
      changeWithAccount({ failedFundsTransferDismissedAt: date.toJSON() }),
    setHasSelectedInvestorExperience: (hasSelectedInvestorExperience: boolean) =>
      change({ hasSelectedInvestorExperience }),
    setInvestmentStrategy: (investmentStrategy: PredefinedInvestmentStrategyName) => {
      if (!uuid || !accountId) return;
      const { accountsPreferences } = recordOf(everyone.latest(), uuid);
      const ofAccount = { ...accountsPreferences?.[accountId], investmentStrategy };
      change({ accountsPreferences: { ...accountsPreferences, [accountId]: ofAccount } });
    },
  };
}
