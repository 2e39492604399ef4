import { PredefinedInvestmentStrategyName } from '@/app/vocabulary';
import { isFlag, isNumber, isText, recordWith } from '../storage/shapes';
import { USER_PREFERENCES_KEY } from '../storage/storageKeys';
import { storedRecord } from '../storage/storedValue';

export interface UserPreferencesRecord {
  doNotSoftPromptPushNotificationsAgain: boolean;
  /** By account id. */
  accountsPreferences?: Record<string, { investmentStrategy?: PredefinedInvestmentStrategyName }>;
  softPromptCount: number;
  showLroImages: boolean;
  hasSeenAQ3WelcomeModal: boolean;
  hasSelectedInvestorExperience: boolean;
  /** In ISO 8601. */
  failedFundsTransferDismissedAt?: string;
}

/** The records of everyone who has used this device, by uuid. */
export type PreferencesByUser = Record<string, Partial<UserPreferencesRecord>>;

export const storedPreferences = storedRecord<PreferencesByUser>(USER_PREFERENCES_KEY, {}, {});

// Checked user by user, so that one damaged record does not cost the others theirs.
const isSoundRecord = recordWith({
  doNotSoftPromptPushNotificationsAgain: isFlag,
  accountsPreferences: recordWith({}),
  softPromptCount: isNumber,
  showLroImages: isFlag,
  hasSelectedInvestorExperience: isFlag,
  failedFundsTransferDismissedAt: isText,
});

const NEW_RECORD: UserPreferencesRecord = {
  doNotSoftPromptPushNotificationsAgain: false,
  accountsPreferences: {},
  softPromptCount: 0,
  showLroImages: true,
  hasSeenAQ3WelcomeModal: false,
  hasSelectedInvestorExperience: false,
};

export function recordOf(everyone: PreferencesByUser, uuid: string): UserPreferencesRecord {
  const stored = everyone[uuid];
  return isSoundRecord(stored) ? { ...NEW_RECORD, ...stored } : NEW_RECORD;
}

function readableDate(text: string | undefined) {
  return text && !Number.isNaN(Date.parse(text)) ? new Date(text) : undefined;
}

/** What screens read: the record's values, or stop-gaps while there is no record or no account. */
export function readPreferences(record: UserPreferencesRecord | null, accountId: string | null) {
  const known = accountId ? record : null;
  return {
    userPreferencesLoaded: known !== null,
    doNotSoftPromptPushNotificationsAgain: known?.doNotSoftPromptPushNotificationsAgain,
    softPromptCount: known?.softPromptCount,
    showLroImages: known?.showLroImages ?? true,
    hasSelectedInvestorExperience: known?.hasSelectedInvestorExperience ?? false,
    failedFundsTransferDismissedAt: readableDate(known?.failedFundsTransferDismissedAt),
    investmentStrategy:
      known?.accountsPreferences?.[accountId ?? '']?.investmentStrategy ??
      PredefinedInvestmentStrategyName.All,
  };
}
