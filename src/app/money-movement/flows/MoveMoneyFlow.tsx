import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { KycFlow } from '@/app/identity/kyc-flow/KycFlow';
import { Navigation } from '@/app/vocabulary';
import { MoveFunds } from '../move-funds/MoveFunds';
import { MoveFundsInitiation } from '../move-funds-initiation/MoveFundsInitiation';
import { TransferConfirmation } from '../transfer-confirmation/TransferConfirmation';
import { useHasKycStep } from './useHasKycStep';

const Flow = createFlowNavigator();

/** The way to a transfer that starts with its amount. */
export function MoveMoneyFlow() {
  const hasKycStep = useHasKycStep();

  return (
    <Flow.Navigator>
      <Flow.Screen name={Navigation.MoveFundsInitiation} component={MoveFundsInitiation} />
      <Flow.Screen name={Navigation.MoveFunds} component={MoveFunds} />
      {hasKycStep && <Flow.Screen name={Navigation.KycFlow} component={KycFlow} />}
      <Flow.Screen name={Navigation.TransferConfirmation} component={TransferConfirmation} />
    </Flow.Navigator>
  );
}
