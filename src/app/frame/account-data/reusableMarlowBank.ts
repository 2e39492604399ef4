import type { MarlowAccount, MarlowBankAccount } from '@/app/api/records';
import {
  BankAccountState,
  BankAccountVerificationLevel,
  TrustlineProvider,
} from '@/app/vocabulary';

function isVerified({ state, verificationLevel }: MarlowBankAccount) {
  return (
    state === BankAccountState.Active &&
    (verificationLevel === BankAccountVerificationLevel.Plaid ||
      verificationLevel === BankAccountVerificationLevel.Microdeposits)
  );
}

/** The first bank linked to a Marlow account that the selected account could be linked to as well. */
export function reusableMarlowBank(accounts: readonly MarlowAccount[], ownBankId: string | null) {
  return (
    accounts
      .flatMap(({ trustlines }) => trustlines ?? [])
      .filter(({ provider }) => provider === TrustlineProvider.Dwolla)
      .flatMap(({ bankAccount }) => bankAccount ?? [])
      .find((bank) => bank.id !== ownBankId && isVerified(bank)) ?? null
  );
}
