import type { Account } from '@/app/api/records';
import { getAqTrustline } from './trustlines';

function balanceFields(account: Account | null) {
  const balance = account?.balance;
  return {
    balanceCents: balance?.balanceCents ?? null,
    clearedBalanceCents: balance?.clearedBalanceCents ?? null,
    clearedInternalBalanceCents: balance?.clearedInternalBalanceCents ?? null,
    /** In cents, restricted money included. */
    totalBalance: (balance?.balanceCents ?? 0) + (balance?.restrictedBalanceCents ?? 0),
    pendingScheduledPredefinedInvestmentStrategyCents:
      account?.investorBalanceInformation?.pendingScheduledPredefinedInvestmentStrategyCents ??
      null,
  };
}

function transferFields(account: Account | null) {
  const customer = account?.customer?.__typename === 'DwollaCustomer' ? account.customer : null;
  const trustline = getAqTrustline(account);
  return {
    customerId: customer?.id ?? null,
    customerAddressId: customer?.address?.customerAddressId ?? null,
    weeklyTransferInLeftCents: customer?.weeklyTransferInLeftCents ?? null,
    alderquayTrustlineId: trustline?.id ?? null,
    alderquayBankAccountId: trustline?.bankAccount?.id ?? null,
    alderquayDescriptiveName: trustline?.bankAccount?.descriptiveName ?? null,
    isTransferInvestPromoActive: Boolean(account?.transferInvestPromotion),
    transferInvestPromo: account?.transferInvestPromotion?.transferInvestPromo ?? null,
  };
}

/**
 * What follows from the user's choice of account. No choice means all accounts, and so does one
 * that names no account; screens that need a single one then get the first.
 */
export function selectionFields(accounts: Account[], chosenId: string | null) {
  const chosen = accounts.find(({ id }) => id === chosenId);
  const account = chosen ?? accounts[0] ?? null;
  const selectedAccountId = chosen?.id ?? null;
  const selectedAccountIds = selectedAccountId ? [selectedAccountId] : accounts.map(({ id }) => id);

  return {
    /** Null while all accounts are chosen. */
    selectedAccountId,
    selectedAccountIds,
    selectedAccountsCashBalanceCents: accounts
      .filter(({ id }) => selectedAccountIds.includes(id))
      .reduce((total, { balance }) => total + (balance?.balanceCents ?? 0), 0),
    account,
    /** The first account's while all are chosen. */
    accountSecureId: account?.id ?? null,
    accountUnsecureId: account?.unsecureId ?? null,
    accountName: account?.nickname ?? null,
    type: account?.type ?? null,
    ...balanceFields(account),
    ...transferFields(account),
  };
}
