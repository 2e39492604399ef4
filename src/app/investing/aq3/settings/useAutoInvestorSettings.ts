import { useState } from 'react';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { AffiliateEventName, DarkFlag, Navigation, strings } from '@/app/vocabulary';
import { useSettingsSnackbars } from '../useSettingsSnackbars';
import { useWithAutoInvestorAccount } from '../useWithAutoInvestorAccount';
import { useConfigurationChange } from './useConfigurationChange';

/** The switch and the cash target. Both follow the loaded configuration until the user changes them. */
export function useAutoInvestorSettings() {
  const { account, autoInvestorAccountId, loading: areAccountsLoading } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { saySaved, sayNotSaved, sayLocked } = useSettingsSnackbars();
  const withAccount = useWithAutoInvestorAccount(Navigation.AQ3Settings);
  const stored = useAutoInvestorAccountConfiguration({ accountSecureId: autoInvestorAccountId });
  const { send, pending, confirmed } = useConfigurationChange();
  const [typedCents, setTypedCents] = useState<number | null>(null);

  const loaded = stored.autoInvestorAccountConfig;
  // Every automatic account has a configuration, so an answer without one is a failure too.
  const isMissing = !loaded && Boolean(autoInvestorAccountId) && !stored.loading;
  const savedCents = confirmed.cashTarget ?? loaded?.cashTarget ?? 0;
  const amountCents = typedCents ?? savedCents;
  const isLocked =
    account?.numberOfInvestments === 0 &&
    getBooleanFeatureFlag(DarkFlag.IsAQ3SettingsBeforeFirstRunDisabled);

  function setAutoInvest(isOn: boolean) {
    const onSending = () => isOn && void sendAffiliateEvent(AffiliateEventName.AutoInvestEnabled);
    withAccount((id) => send(id, { paused: !isOn }, { onSending }));
  }

  function saveCashTarget() {
    withAccount((id) => {
      if (isLocked) return sayLocked();
      // An untouched field would replace a target that has yet to load with 0.
      if (!loaded && typedCents === null) return sayNotSaved();
      return send(id, { cashTarget: amountCents }, { onSaved: saySaved });
    });
  }

  return {
    isLocked,
    sayLocked,
    isSending: pending !== null,
    isBusy: areAccountsLoading || pending !== null || (stored.loading && !loaded),
    loadError: isMissing ? (stored.error ?? strings.RESULTS.ERROR_MESSAGE) : null,
    reload: () => void stored.fetchAutoInvestorAccountConfig(),
    isAutoInvestOn: !(pending?.paused ?? confirmed.paused ?? loaded?.paused),
    setAutoInvest,
    amountCents,
    setAmountCents: (cents: number) => isLocked || setTypedCents(cents),
    hasUnsavedChanges: amountCents !== savedCents,
    saveCashTarget,
  };
}

export type AutoInvestorSettings = ReturnType<typeof useAutoInvestorSettings>;
