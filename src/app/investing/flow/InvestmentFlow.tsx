import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { InvestmentState, useInvestments } from '@/app/frame/drafts/useInvestments';
import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { KycState, Navigation } from '@/app/vocabulary';
import { InvestmentAmount } from './amount/InvestmentAmount';
import { InvestmentConfiguration } from './configuration/InvestmentConfiguration';
import { InvestmentProductChoice } from './product-choice/InvestmentProductChoice';
import { RecurringInvestmentEdit } from './recurring-edit/RecurringInvestmentEdit';
import { InvestmentSuccess } from './success/InvestmentSuccess';
import { InvestmentVerification } from './verification/InvestmentVerification';

const Flow = createFlowNavigator();
const KycFlow = lazyComponent(() =>
  import('@/app/identity/kyc-flow/KycFlow').then((m) => m.KycFlow),
);

/** Buys the Corbel Portfolio, once or on a schedule. */
export function InvestmentFlow() {
  const { investmentState } = useInvestments();
  const { kycState } = useAccounts();
  const { includeKYCFlow } = useNavigationContext();
  const needsKyc = includeKYCFlow && kycState !== KycState.ActiveHasCompletedKyc;

  return (
    <Flow.Navigator screenOptions={{ animation: 'slide_from_right' }}>
      {investmentState === InvestmentState.Create && (
        <Flow.Group>
          <Flow.Screen
            name={Navigation.InvestmentProductChoice}
            component={InvestmentProductChoice}
          />
          <Flow.Screen name={Navigation.InvestmentAmount} component={InvestmentAmount} />
          <Flow.Screen
            name={Navigation.InvestmentConfiguration}
            component={InvestmentConfiguration}
          />
          {needsKyc && <Flow.Screen name={Navigation.KycFlow} component={KycFlow} />}
          <Flow.Screen
            name={Navigation.InvestmentVerification}
            component={InvestmentVerification}
          />
        </Flow.Group>
      )}
      {investmentState === InvestmentState.Edit && (
        <Flow.Screen
          name={Navigation.RecurringInvestmentEdit}
          component={RecurringInvestmentEdit}
        />
      )}
      <Flow.Screen name={Navigation.InvestmentSuccess} component={InvestmentSuccess} />
    </Flow.Navigator>
  );
}
