import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FormRead } from './formReads';

/** Gives a function that asks again for all that a form stands on: its reads, and the accounts. */
export function useReloadForm(reads: FormRead) {
  const { refetchAccounts } = useAccounts();
  return () => Promise.allSettled([refetchAccounts(), reads.refetch()]);
}
