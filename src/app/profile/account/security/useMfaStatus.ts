import { MfaStatusDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

export interface MfaStatus {
  email?: string | null;
  phoneNumber?: string | null;
  mfaEnabled?: boolean | null;
}

/** The user's security settings. When they cannot be read, those that came with the accounts. */
export function useMfaStatus() {
  const { email, phoneNumber, isMfaEnabled, accountsError, refetchAccounts } = useAccounts();
  const query = useApiQuery(MfaStatusDocument, { report: 'none' });
  const answer = query.data?.fetchUserByClient;
  const status: MfaStatus = answer ?? { email, phoneNumber, mfaEnabled: isMfaEnabled };

  // Other screens read the number and the MFA state from the accounts.
  async function refetch(): Promise<MfaStatus | undefined> {
    const accounts = refetchAccounts().catch(() => undefined);
    const [fresh] = await Promise.all([query.refetch(), accounts]);
    return fresh?.fetchUserByClient ?? undefined;
  }

  useOnFocus(({ isFirst }) => (isFirst ? refetchAccounts() : refetch()));

  return {
    status,
    error: answer ? null : accountsError,
    loading: query.loading && !query.data && !query.failed,
    reloading: query.loading,
    refetch,
  };
}
