import { useEffect } from 'react';
import { USUAL_MINIMUM_DOLLARS } from '@/app/frame/account-data/bankAccountFacts';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAq3Params } from '@/app/frame/analytics/useAq3Params';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useResetToDashboard } from '@/app/frame/navigation/useResetToDashboard';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { CheckCircleIcon } from '@/app/ui/icons/CheckCircleIcon';
import { HEADERLESS_TOP_PADDING, ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { AnalyticsEvent, formatString, Navigation, strings } from '@/app/vocabulary';

const { RESULTS, VERIFY_DEPOSITS, LINK_BANK_ACCOUNT, ONBOARD_COMPLETE } = strings;

/** Confirms a linked bank, and invites the first transfer from it. */
export function Success() {
  const { title, message, buttonText, doesButtonPopToTop } = useRouteParams(
    Navigation.LinkBankSuccess,
  );
  const { isOnboarding, accountSecureId, refetchAccounts } = useAccounts();
  const { minimumFirstTransferAmountDollars, error } = useBankAccountInfo(accountSecureId);
  const goToDashboard = useResetToDashboard();
  const { sendEvent } = useAnalytics();
  const params = useAq3Params();
  const navigation = useAppNavigation();

  useEffect(() => void refetchAccounts(), [refetchAccounts]);

  function addFunds() {
    if (isOnboarding) void sendEvent(AnalyticsEvent.OnboardingAddFunds, { params });
    else void sendEvent(AnalyticsEvent.AddFunds);
    navigation.resetToTabs(
      { name: Navigation.TransferOptions },
      { name: Navigation.TransferFunds },
    );
  }

  return (
    <ScreenLayout
      headerLeftComponent={isOnboarding ? undefined : <CloseButton onPress={goToDashboard} />}
      topPadding={isOnboarding ? HEADERLESS_TOP_PADDING : undefined}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="addFundsButton"
            title={buttonText ?? 'Add Funds'}
            onPress={doesButtonPopToTop ? navigation.popToTop : addFunds}
          />
          {isOnboarding ? (
            <TextButton unmask light underline onPress={goToDashboard}>
              {ONBOARD_COMPLETE.SKIP}
            </TextButton>
          ) : (
            <SupportFooter light>{LINK_BANK_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>
          )}
        </>
      }
    >
      <ResultHeading picture={CheckCircleIcon} title={title ?? RESULTS.SUCCESS} />
      <CustomText unmask light>
        {message ?? VERIFY_DEPOSITS.SUCCESS_COPY}
      </CustomText>
      {isOnboarding && !error && (
        <CustomText unmask light mt2>
          {formatString(
            VERIFY_DEPOSITS.ONBOARD_FINISH_SETUP_COPY,
            minimumFirstTransferAmountDollars ?? USUAL_MINIMUM_DOLLARS,
          )}
        </CustomText>
      )}
    </ScreenLayout>
  );
}
