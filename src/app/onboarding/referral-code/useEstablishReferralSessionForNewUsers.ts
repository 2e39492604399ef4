import { EstablishReferralSessionForNewUsersDocument } from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';

/** The call rejects with a `RequestFailure` unless a session was opened. */
export function useEstablishReferralSessionForNewUsers() {
  const { mutate } = useApiMutation(EstablishReferralSessionForNewUsersDocument);
  const failures = useFailures({});

  async function establishReferralSessionForNewUsers(code: string) {
    const { referralSessionId } = await mutate({ input: { code } });
    if (!referralSessionId) throw failures.generic('noPayload', 'referralSessionId is null');
    return { referralSessionId };
  }

  return { establishReferralSessionForNewUsers };
}
