import {
  AccountsDocument,
  CreateTransferLinkedInvestmentDocument,
  type LinkedFundsTransferInput,
} from '@/app/api/generated/operations';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { Navigation } from '@/app/vocabulary';

/**
 * A bank deposit that is invested as it arrives. The call resolves with the transaction number,
 * which a success may lack, or rejects with a `RequestFailure`. Send it through `useSubmitGuard`.
 */
export function useCreateTransferLinkedInvestment({
  navigationScreen,
}: {
  navigationScreen: Navigation;
}) {
  const { mutate, loading } = useRecaptchaMutation(CreateTransferLinkedInvestmentDocument, {
    screen: navigationScreen,
    recaptchaScreen: Navigation.InvestmentVerification,
    recheckQueries: [AccountsDocument],
  });

  async function createTransferLinkedInvestment(fundsTransfer: LinkedFundsTransferInput) {
    const payload = await mutate({ input: { fundsTransfer } });
    return payload.fundsTransfer?.transactionNumber ?? undefined;
  }

  return { createTransferLinkedInvestment, loading };
}
