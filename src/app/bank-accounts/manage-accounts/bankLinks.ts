import type { Account, Trustline } from '@/app/api/records';
import { TrustlineProvider } from '@/app/vocabulary';

export interface BankLink {
  account: Account;
  achTrustline: Trustline;
}

/** Every link to an outside bank, whether or not a bank is on it. */
export function bankLinks(accounts: Account[]): BankLink[] {
  return accounts.flatMap((account) =>
    (account.trustlines ?? [])
      .filter(
        ({ provider }) =>
          provider === TrustlineProvider.Dwolla || provider === TrustlineProvider.Sandbox,
      )
      .map((achTrustline) => ({ account, achTrustline })),
  );
}
