import { LinkBankAccount } from '@/app/bank-accounts/link-bank/LinkBankAccount';
import { needsLinkedBank } from '@/app/bank-accounts/linking/storedTransfer';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { KycFlow } from '@/app/identity/kyc-flow/KycFlow';
import { KycState, Navigation, NavigationState } from '@/app/vocabulary';
import { TransferFunds } from '../one-time-transfer/TransferFunds';
import { RecurringTransfers } from '../recurring-transfers/RecurringTransfers';
import { TransferConfirmation } from '../transfer-confirmation/TransferConfirmation';
import { CustomerCreationStep } from './CustomerCreationStep';
import { useHasKycStep } from './useHasKycStep';

const Flow = createFlowNavigator();

/** From a transfer's form, through whatever the user still lacks, to its confirmation. */
export function TransferFlow() {
  const { kycState, connectedToAnyAvailableAch, storedFundsTransfer } = useAccounts();
  const { navigationState } = useNavigationContext();
  const hasKycStep = useHasKycStep();

  const needsBank = !connectedToAnyAvailableAch && needsLinkedBank(storedFundsTransfer);

  return (
    <Flow.Navigator>
      {kycState === KycState.Pending && (
        <Flow.Screen name={Navigation.PendingCustomerCreation} component={CustomerCreationStep} />
      )}
      {navigationState === NavigationState.RecurringTransferFlow ? (
        <Flow.Screen name={Navigation.RecurringTransfers} component={RecurringTransfers} />
      ) : (
        <Flow.Screen name={Navigation.TransferFunds} component={TransferFunds} />
      )}
      {needsBank && <Flow.Screen name={Navigation.LinkBankAccount} component={LinkBankAccount} />}
      {hasKycStep && <Flow.Screen name={Navigation.KycFlow} component={KycFlow} />}
      <Flow.Screen name={Navigation.TransferConfirmation} component={TransferConfirmation} />
    </Flow.Navigator>
  );
}
