import { isRecord } from '@/app/frame/storage/shapes';
import type { LinkedAccount } from '@/platform/bank-link/types';

/** The first account that an ACH transfer can draw on. */
export function firstDepositAccount(accounts: LinkedAccount[]) {
  return accounts.find(({ subtype }) => {
    const kind = isRecord(subtype) && 'json' in subtype ? subtype.json : subtype;
    return kind === 'checking' || kind === 'savings';
  });
}
