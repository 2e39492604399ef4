import { useRef } from 'react';
import {
  AccountsDocument,
  PurchaseInvestmentsDocument,
  type PurchaseInvestmentsMutationVariables,
} from '@/app/api/generated/operations';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { Navigation } from '@/app/vocabulary';

/**
 * Buys securities with the cash in an account. The call resolves with the order, or rejects with a
 * `RequestFailure`, as it does without sending anything while another order is on its way.
 */
export function usePlacePurchaseOrder() {
  const { mutate, loading } = useApiMutation(PurchaseInvestmentsDocument, {
    screen: Navigation.ReviewAndPurchaseInvestments,
    recheckQueries: [AccountsDocument],
  });
  const isPlacing = useRef(false);

  function placePurchaseOrder({ variables }: { variables: PurchaseInvestmentsMutationVariables }) {
    if (isPlacing.current) return Promise.reject(new RequestFailure('other'));
    isPlacing.current = true;
    return mutate(variables).finally(() => {
      isPlacing.current = false;
    });
  }

  return { placePurchaseOrder, loading };
}
