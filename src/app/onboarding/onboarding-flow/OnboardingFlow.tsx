import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { useInterceptBack } from '@/app/frame/navigation/useInterceptBack';
import { KycFlow } from '@/app/identity/kyc-flow/KycFlow';
import { useHasKycStep } from '@/app/money-movement/flows/useHasKycStep';
import { TransferPushNotificationPrompt } from '@/app/money-movement/push-prompt/TransferPushNotificationPrompt';
import { Navigation } from '@/app/vocabulary';
import { OnboardingAccredited } from '../accreditation/OnboardingAccredited';
import { OnboardingAccreditedInvestorSignature } from '../certification/OnboardingAccreditedInvestorSignature';
import { OnboardingInvestmentAmount } from '../first-amount/OnboardingInvestmentAmount';
import { OnboardingLinkBankAccount } from '../first-bank/OnboardingLinkBankAccount';
import { OnboardingInvestmentConfirmation } from '../first-investment/OnboardingInvestmentConfirmation';
import { InternationalLanding } from '../international/InternationalLanding';
import { OnboardingIndividualOrBusiness } from '../investor-type/OnboardingIndividualOrBusiness';
import { OnboardingLocation } from '../location/OnboardingLocation';
import { OnboardingReferralCode } from '../referral-code/OnboardingReferralCode';

const Flow = createFlowNavigator();

/** From the first question after registration to the first investment. */
export function OnboardingFlow() {
  const { connectedToAnyAvailableAch, isInternationalInvestor } = useAccounts();
  const { isAccredited, hasSignedAccreditedCertification } = useSignUpForm();
  // Read once, so that someone who signs now can still go back to what they signed.
  const [hadSigned] = useState(hasSignedAccreditedCertification);
  // Read once too: whoever names a country abroad later opens that page from the bank step.
  const [wasInternational] = useState(isInternationalInvestor);
  const hasKycStep = useHasKycStep();

  return (
    <Flow.Navigator>
      {wasInternational && (
        <Flow.Screen name={Navigation.InternationalLanding} component={InternationalLanding} />
      )}
      <Flow.Screen
        name={Navigation.OnboardingIndividualOrBusiness}
        component={OnboardingIndividualOrBusiness}
      />
      <Flow.Screen name={Navigation.OnboardingAccredited} component={OnboardingAccredited} />
      {isAccredited && !hadSigned && (
        <Flow.Screen
          name={Navigation.OnboardingAccreditedInvestorSignature}
          component={OnboardingAccreditedInvestorSignature}
        />
      )}
      <Flow.Screen name={Navigation.OnboardingLocation} component={OnboardingLocation} />
      <Flow.Screen name={Navigation.OnboardingReferralCode} component={OnboardingReferralCode} />
      {!connectedToAnyAvailableAch && (
        <Flow.Screen
          name={Navigation.OnboardingLinkBankAccount}
          component={OnboardingLinkBankAccount}
        />
      )}
      <Flow.Screen
        name={Navigation.OnboardingInvestmentAmount}
        component={OnboardingInvestmentAmount}
      />
      {hasKycStep && <Flow.Screen name={Navigation.KycFlow} component={KycFlow} />}
      <Flow.Screen
        name={Navigation.OnboardingInvestmentConfirmation}
        component={OnboardingInvestmentConfirmation}
      />
      <Flow.Screen
        name={Navigation.TransferPushNotificationPrompt}
        component={ClosingStep}
        options={{ gestureEnabled: false }}
      />
    </Flow.Navigator>
  );
}

/** The order has been placed, and the steps behind this one could place it again. */
function ClosingStep() {
  useInterceptBack(true);
  return <TransferPushNotificationPrompt />;
}
