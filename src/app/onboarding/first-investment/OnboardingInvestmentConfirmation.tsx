import { useRef } from 'react';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { UserStatusNotification } from '@/app/money-movement/status-banner/UserStatusNotification';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout, type ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
import { StepWordmark } from '../steps/StepWordmark';
import { ConsentRow } from './ConsentRow';
import { InvestmentSummary } from './InvestmentSummary';
import { useConsent } from './useConsent';
import { useFirstInvestment } from './useFirstInvestment';

export function OnboardingInvestmentConfirmation() {
  const navigation = useAppNavigation();
  const { canGoToPreviousStep, goToPreviousStep } = useFlow();
  const investment = useInvestments().storedProductInvestment ?? {};
  const layout = useRef<ScreenLayoutHandle>(null);
  const consent = useConsent();
  const { confirm, locked } = useFirstInvestment({
    investment,
    consent,
    onConsentMissing: () => layout.current?.scrollToEnd(),
  });

  useStayOnScreen(locked);
  function goBack() {
    if (locked) return;
    if (canGoToPreviousStep) goToPreviousStep();
    else navigation.goBack();
  }

  return (
    <ScreenLayout
      ref={layout}
      fullBleed
      topPadding={0}
      headerLeftComponent={<BackButton doNotGoBack onPress={goBack} />}
      headerCenterComponent={<StepWordmark />}
      loading={locked}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="transferConfirmationButton"
            title={strings.TRANSFERS.ONBOARDING_CONFIRM}
            onPress={confirm}
          />
          {consent.isRequired && (
            <CustomText unmask xsmall italic light textCenter>
              {strings.INVESTMENT.REIT2_CAVEAT}
            </CustomText>
          )}
        </>
      }
    >
      <UserStatusNotification screen={Navigation.TransferConfirmation} />
      <Block container>
        <CustomText unmask large bold mt2 mb1 role="heading">
          {strings.TRANSFER_CONFIRMATION.VERIFY_INVESTMENT}
        </CustomText>
        <InvestmentSummary investment={investment} onEdit={goBack} />
        {consent.isRequired && <ConsentRow isTicked={consent.isTicked} onToggle={consent.toggle} />}
      </Block>
    </ScreenLayout>
  );
}
