import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { failureText } from '@/app/frame/requests/failureText';
import { useAskAgainOnFocus } from '@/app/frame/requests/useAskAgainOnFocus';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import type { FormRead } from './formReads';
import { useReloadForm } from './useReloadForm';

/** Tells that the accounts, or something else that a form needs, could not be loaded. */
export function FormLoadError({ reads }: { reads: FormRead }) {
  const { accountsError, refetchAccounts } = useAccounts();
  const reload = useReloadForm(reads);
  useAskAgainOnFocus(Boolean(accountsError), refetchAccounts);

  return <LoadFailure message={accountsError ?? failureText(reads.error)} onRetry={reload} />;
}
