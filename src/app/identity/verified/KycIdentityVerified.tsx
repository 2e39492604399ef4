import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import type { RouteTarget } from '@/app/frame/navigation/RootParamList';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { NextStepLine } from './NextStepLine';
import { screenAfterVerification } from './screenAfterVerification';
import { VerifiedHeading } from './VerifiedHeading';

/** The confirmation in its flow, where it leads back to the amount, and that to the first question. */
const FIRST_INVESTMENT: RouteTarget = {
  name: Navigation.OnboardingFlow,
  state: {
    routes: [
      { name: Navigation.OnboardingIndividualOrBusiness },
      { name: Navigation.OnboardingInvestmentAmount },
      { name: Navigation.OnboardingInvestmentConfirmation },
    ],
  },
};

export function KycIdentityVerified() {
  const { isOnboarding, mustOnboard, storedFundsTransfer } = useAccounts();
  const { storedProductInvestment } = useInvestments();
  const { includeKYCFlow, setIncludeKYCFlow, navigationState } = useNavigationContext();
  const navigation = useAppNavigation();

  function startInvesting() {
    // A second press, while the screen fades out, would find the flag off and go elsewhere.
    if (!navigation.isFocused()) return;

    const name = screenAfterVerification({
      includeKYCFlow,
      navigationState,
      isOnboarding,
      mustOnboard,
      transfer: storedFundsTransfer,
      investment: storedProductInvestment,
    });
    setIncludeKYCFlow(false);
    if (name === Navigation.OnboardingInvestmentConfirmation) navigation.reset(FIRST_INVESTMENT);
    else if (name === Navigation.OnboardingFlow) navigation.reset({ name });
    else navigation.resetToTabs({ name });
  }

  return (
    <ScreenLayout
      headerNavigationTitle={navigationTitle(Navigation.KycIdentityVerified)}
      pinnedBottomComponent={
        <AppButton py1 title={strings.CREATE_ACCOUNT.START_INVESTING} onPress={startInvesting} />
      }
    >
      <VerifiedHeading />
      <NextStepLine />
    </ScreenLayout>
  );
}
