import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AffiliateEventName, DarkFlag, Navigation } from '@/app/vocabulary';
import { useSettingsSnackbars } from '../useSettingsSnackbars';
import { useWithAutoInvestorAccount } from '../useWithAutoInvestorAccount';

interface Change {
  paused?: boolean;
  cashTarget?: number;
}

/** The switch and the cash target. Both follow the loaded configuration until the user changes them. */
export function useAutoInvestorSettings() {
  const { autoInvestorAccount, autoInvestorAccountId, loading: areAccountsLoading } = useAccounts();
  const navigation = useAppNavigation();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { saySaved, sayNotSaved, sayLocked } = useSettingsSnackbars();
  const withAccount = useWithAutoInvestorAccount(Navigation.AQ3Settings);
  const stored = useAutoInvestorAccountConfiguration({ accountSecureId: autoInvestorAccountId });
  const { submit } = useSubmitGuard({ repeatable: true });
  const [pending, setPending] = useState<Change | null>(null);
  const [typedCents, setTypedCents] = useState<number | null>(null);

  const loaded = stored.autoInvestorAccountConfig;
  const savedCents = loaded?.cashTarget ?? 0;
  const amountCents = typedCents ?? savedCents;
  const isLocked =
    autoInvestorAccount?.numberOfInvestments === 0 &&
    getBooleanFeatureFlag(DarkFlag.IsAQ3SettingsBeforeFirstRunDisabled);

  async function send(secureId: string, change: Change) {
    if (change.paused === false) void sendAffiliateEvent(AffiliateEventName.AutoInvestEnabled);
    setPending(change);
    await stored
      .setAutoInvestorAccountConfig({
        variables: { input: { secureId, accountConfigAttributes: change } },
      })
      .finally(() => setPending(null));
  }

  const save = (secureId: string, change: Change, onSuccess?: () => void) =>
    submit(() => send(secureId, change), {
      onSuccess,
      onFailure: ({ text, handled }) =>
        handled || navigation.navigate(Navigation.Error, { message: text }),
    });

  const setAutoInvest = (isOn: boolean) => withAccount((id) => save(id, { paused: !isOn }));

  function saveCashTarget() {
    // What is typed after this is another target.
    Keyboard.dismiss();
    withAccount((id) => {
      if (isLocked) return sayLocked();
      // An untouched field would replace the target with 0, or with one from an earlier visit.
      if (typedCents === null && (stored.loading || !loaded)) return sayNotSaved();
      return save(id, { cashTarget: amountCents }, () => {
        setTypedCents((latest) => (latest === typedCents ? null : latest));
        saySaved();
      });
    });
  }

  return {
    isLocked,
    sayLocked,
    isSending: pending !== null,
    isBusy: areAccountsLoading || pending !== null || stored.loading,
    loadError: stored.error,
    reload: stored.fetchAutoInvestorAccountConfig,
    isAutoInvestOn: !(pending?.paused ?? loaded?.paused),
    setAutoInvest,
    amountCents,
    setAmountCents: (cents: number) => isLocked || setTypedCents(cents),
    hasUnsavedChanges: amountCents !== savedCents,
    saveCashTarget,
  };
}

export type AutoInvestorSettings = ReturnType<typeof useAutoInvestorSettings>;
