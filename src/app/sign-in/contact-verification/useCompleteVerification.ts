import {
  CompleteEmailVerificationDocument,
  CompleteSmsVerificationDocument,
  ContactInformationVerifiedDocument,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

// The screen moves on when it reads the verified state, so it must not wait for its next poll.
const OPTIONS = { refetchQueries: [ContactInformationVerifiedDocument] };

export function useCompleteEmailVerification() {
  const { mutate, loading } = useApiMutation(CompleteEmailVerificationDocument, OPTIONS);
  return { completeEmailVerification: mutate, loading };
}

export function useCompleteSmsVerification() {
  const { mutate, loading } = useApiMutation(CompleteSmsVerificationDocument, OPTIONS);
  return { completeSmsVerification: mutate, loading };
}
