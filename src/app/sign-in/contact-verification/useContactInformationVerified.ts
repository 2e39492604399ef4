import { ContactInformationVerifiedDocument } from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/** Both flags are undefined until the first answer, and keep their values through a failure. */
export function useContactInformationVerified() {
  const { data, failure, refetch } = useApiQuery(ContactInformationVerifiedDocument, {
    keepsLastAnswer: true,
  });
  const user = data?.fetchUserByClient;

  return {
    isEmailVerified: user ? Boolean(user.emailVerified) : undefined,
    isSmsVerified: user ? Boolean(user.smsVerified) : undefined,
    error: failureText(failure),
    refetch,
  };
}
