import {
  COMPLETE_EMAIL_VERIFICATION,
  COMPLETE_SMS_VERIFICATION,
  CONTACT_INFORMATION_VERIFIED,
} from '@/app/api/contactVerification';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

// The screen moves on when it reads the verified state, so it must not wait for its next poll.
const OPTIONS = { refetchQueries: [CONTACT_INFORMATION_VERIFIED] };

export function useCompleteEmailVerification() {
  const { mutate, loading } = useApiMutation(COMPLETE_EMAIL_VERIFICATION, OPTIONS);
  return { completeEmailVerification: mutate, loading };
}

export function useCompleteSmsVerification() {
  const { mutate, loading } = useApiMutation(COMPLETE_SMS_VERIFICATION, OPTIONS);
  return { completeSmsVerification: mutate, loading };
}
