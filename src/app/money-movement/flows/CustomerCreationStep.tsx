import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFlow } from '@/app/frame/flows/useFlow';
import { PendingCustomerCreation } from '@/app/identity/customer-status/PendingCustomerCreation';
import { KycState } from '@/app/vocabulary';

/** The waiting screen has no button that leads on, so the step moves by itself when the wait ends. */
export function CustomerCreationStep() {
  const isPending = useAccounts().kycState === KycState.Pending;
  const { goToNextStep } = useFlow();

  useEffect(() => {
    if (!isPending) goToNextStep();
  }, [isPending, goToNextStep]);

  return <PendingCustomerCreation />;
}
