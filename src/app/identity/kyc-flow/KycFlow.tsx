import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { KycState, Navigation } from '@/app/vocabulary';
import { VerifyAddress } from '../address-step/VerifyAddress';
import { VerifyBusiness } from '../business-step/VerifyBusiness';
import { OnboardingAccountError } from '../customer-status/OnboardingAccountError';
import { useKYC } from '../kyc-form/useKYC';
import { VerifyInfo } from '../personal-step/VerifyInfo';

const Flow = createFlowNavigator();

/** The information steps. The last of them replaces the whole stack with the waiting screen. */
export function KycFlow() {
  const { kycState } = useAccounts();
  const { isBusiness, customerDocumentationRequired } = useKYC();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const isPending = kycState === KycState.Pending;

  // These users have sent their details already.
  useEffect(() => {
    if (!isFocused) return;
    if (isPending) navigation.reset({ name: Navigation.VerifyIdentityPending });
    if (customerDocumentationRequired) navigation.replace(Navigation.KycDocumentationRequiredFlow);
  }, [isFocused, isPending, customerDocumentationRequired, navigation]);
  if (isPending || customerDocumentationRequired) return null;

  return (
    <Flow.Navigator>
      {kycState === KycState.Broken && (
        <Flow.Screen name={Navigation.OnboardingAccountError} component={OnboardingAccountError} />
      )}
      <Flow.Screen name={Navigation.VerifyInfo} component={VerifyInfo} />
      <Flow.Screen name={Navigation.VerifyAddress} component={VerifyAddress} />
      {isBusiness && <Flow.Screen name={Navigation.VerifyBusiness} component={VerifyBusiness} />}
    </Flow.Navigator>
  );
}
