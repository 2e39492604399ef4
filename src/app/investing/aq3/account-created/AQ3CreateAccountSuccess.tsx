import { useEffect, useEffectEvent } from 'react';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { AnalyticsEvent, formatString, Navigation, strings } from '@/app/vocabulary';

const copy = strings.AQ3_CREATE_ACCOUNT_SUCCESS;

/** Greets a newly opened automatic account, selects it, and leads to funding it. */
export function AQ3CreateAccountSuccess() {
  const {
    accountSecureId,
    autoInvestorAccountId,
    autoInvestorAccountNickname,
    isInternationalInvestor,
    setSelectedAccountId,
  } = useAccounts();
  const { achBankAccountId, achDescriptiveName, loading } = useBankAccountInfo(accountSecureId);
  const { sendEvent } = useAnalytics();
  const navigation = useAppNavigation();
  const name = autoInvestorAccountNickname || 'Auto Investor Account';

  const selectAccount = useEffectEvent(setSelectedAccountId);
  useEffect(() => {
    if (autoInvestorAccountId) selectAccount(autoInvestorAccountId);
  }, [autoInvestorAccountId]);

  function addFunds() {
    void sendEvent(AnalyticsEvent.AQ3OpenAccountSuccessLinkBankButtonPressed);
    if (achBankAccountId) {
      void sendEvent(AnalyticsEvent.OnboardingAddFunds, { params: { aq3: 'true' } });
      navigation.navigate(Navigation.TransferFunds);
    } else {
      navigation.navigate(
        isInternationalInvestor ? Navigation.InternationalLanding : Navigation.LinkBankAccount,
      );
    }
  }

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton isX />}
      pinnedBottomComponent={
        <AppButton py1 title={copy.BUTTON} loading={loading} onPress={addFunds} />
      }
    >
      <CustomText bold large mb2 role="heading">
        {formatString(copy.SUCCESS, name)}
      </CustomText>
      <CustomText>{formatString(copy.SUCCESS_MESSAGE, name)}</CustomText>
      {achBankAccountId ? (
        <CustomText mt3>{formatString(copy.AUTO_LINKED_ACH, achDescriptiveName)}</CustomText>
      ) : null}
    </ScreenLayout>
  );
}
