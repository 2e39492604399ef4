import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { PendingIllustration } from '@/app/ui/artwork/PendingIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { BackButton } from '@/app/ui/header/BackButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { HEADERLESS_TOP_PADDING, ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';

const { RESULTS } = strings;

/** The bank has been linked, but cannot move money yet. */
export function PendingBankAccount() {
  const { goBack, fromMicroDeposit } = useRouteParams(Navigation.PendingBankAccount);
  const { isOnboarding, refetchAccounts } = useAccounts();
  const navigation = useAppNavigation();

  useEffect(() => void refetchAccounts(), [refetchAccounts]);

  function close() {
    navigation.popToTop();
    if (fromMicroDeposit) navigation.navigate(Navigation.ManageBankAccounts);
  }

  const closeButton = isOnboarding ? undefined : <CloseButton onPress={close} />;

  return (
    <ScreenLayout
      headerLeftComponent={goBack ? <BackButton /> : closeButton}
      topPadding={isOnboarding && !goBack ? HEADERLESS_TOP_PADDING : undefined}
      pinnedBottomComponent={
        <AppButton
          py1
          testID="goToDashboardButton"
          title={strings.BUTTON.GO_TO_DASHBOARD}
          onPress={() => navigation.resetToTabs()}
        />
      }
    >
      <ResultHeading picture={PendingIllustration} title={RESULTS.PENDING_TITLE} />
      <CustomText unmask light textCenter>
        {fromMicroDeposit
          ? formatString(RESULTS.MICRO_DEPOSIT_PENDING_MESSAGE, <SupportLink />)
          : RESULTS.PENDING_MESSAGE}
      </CustomText>
    </ScreenLayout>
  );
}
