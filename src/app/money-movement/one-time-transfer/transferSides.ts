import type { Account, FundsTransferTarget } from '@/app/api/records';
import { getAchTrustline, getAqTrustline } from '@/app/frame/accounts/trustlines';
import { destinationSelections, sourceSelections } from '../targets/transferSelections';

/** The sides that the user or a prefill has named. One that is absent takes its default. */
export interface NamedSides {
  fromBankAccountId?: string;
  toBankAccountId?: string;
}

const investedCents = (account: Account) =>
  account.summary?.allOpenInvestmentsSummary?.amountCents ?? 0;

/**
 * A deposit into the account with the most invested, of those that have an active bank. Without any, one
 * that is on offer will do: it may still be being set up.
 */
function defaultSides(targets: readonly FundsTransferTarget[], accounts: readonly Account[]) {
  const ranked = [...accounts].sort((a, b) => investedCents(b) - investedCents(a));
  const isOffered = (account: Account) =>
    sourceSelections(targets).some(
      ({ value }) => value === getAchTrustline(account)?.bankAccount?.id,
    );
  const account =
    ranked.find(({ connectedToActiveAch }) => connectedToActiveAch) ?? ranked.find(isOffered);
  const fromBankAccountId = getAchTrustline(account)?.bankAccount?.id;
  const ownName = getAqTrustline(account)?.bankAccount?.descriptiveName;
  const destinations = destinationSelections(targets, fromBankAccountId);

  return {
    fromBankAccountId,
    toBankAccountId: destinations.find(({ label }) => label === ownName)?.value,
  };
}

/** The two pickers' entries and what each has chosen. An id that is not on offer is no choice. */
export function transferSides(
  targets: readonly FundsTransferTarget[],
  accounts: readonly Account[],
  named: NamedSides,
) {
  const defaults = defaultSides(targets, accounts);
  const fromId = named.fromBankAccountId ?? defaults.fromBankAccountId;
  const toSelections = fromId ? destinationSelections(targets, fromId) : [];
  const toId =
    named.toBankAccountId ??
    (named.fromBankAccountId ? toSelections[0]?.value : defaults.toBankAccountId);
  const toSelection = toSelections.find(({ value }) => value === toId);

  const fromSelections = sourceSelections(targets).map((source) =>
    source.value === fromId
      ? { ...source, clearedBalanceCents: toSelection?.clearedBalanceCents }
      : source,
  );
  const fromSelection = fromSelections.find(({ value }) => value === fromId);

  return { fromSelections, toSelections, fromSelection, toSelection };
}
