import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { KycState, Navigation, type CustomerCategory } from '@/app/vocabulary';
import type { KYCForm } from '../kyc-form/KYCKeys';
import { useKYC } from '../kyc-form/useKYC';
import { useSubmitForReview } from '../waiting/useSubmitForReview';
import { useUpdateDwollaCustomer } from './useUpdateDwollaCustomer';
import { verifiedCustomerInput } from './verifiedCustomerInput';

const { Pending, DocumentationRequired, ActiveHasCompletedKyc } = KycState;

const asGiven = (text: string) => text;

/** Sends the whole KYC form for verification, once, and leaves for the waiting screen. */
export function useSubmitKycForm(
  category: CustomerCategory,
  wordFailure: (text: string) => string | null = asGiven,
) {
  const kyc = useKYC();
  const { customerId } = useAccounts();
  const navigation = useAppNavigation();
  const { updateDwollaCustomer } = useUpdateDwollaCustomer();
  const { submitForReview, submitting } = useSubmitForReview([
    Pending,
    DocumentationRequired,
    ActiveHasCompletedKyc,
  ]);

  function submitKycForm(lastStep: Partial<KYCForm>) {
    const input = verifiedCustomerInput({ ...kyc, ...lastStep }, category, customerId);
    return submitForReview(
      () => updateDwollaCustomer({ variables: { input } }),
      ({ kind, text }) => {
        // Only a refusal says what to correct.
        const message = kind === 'refused' ? text : wordFailure(text);
        navigation.navigate(Navigation.Error, { message: message ?? undefined });
      },
    );
  }

  return { submitKycForm, submitting };
}
