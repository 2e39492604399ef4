import type { Account, FundsTransferTarget } from '@/app/api/records';
import { formatCents } from '@/app/ui/format/formatCents';

export interface FundingSource {
  id: string;
  label: string;
  target: FundsTransferTarget;
  /** What one of the investor's own accounts can pay. A bank's balance is not known. */
  balanceCents?: number;
}

export function fundingSources(
  targets: readonly FundsTransferTarget[],
  accounts: readonly Pick<Account, 'id' | 'balance'>[],
): FundingSource[] {
  return targets.map((target) => {
    const id = target.fromBankAccount?.id ?? '';
    const name = target.fromBankAccount?.descriptiveName ?? '';
    if (target.external) return { id, label: name, target };

    const account = accounts.find((candidate) => candidate.id === target.accounts?.[0]?.id);
    const balanceCents = account?.balance?.balanceCents ?? 0;
    const label = `${name} (${formatCents(balanceCents)})`;
    return { id, label, target, balanceCents };
  });
}

/** The first of the preferred sources that is still listed, or else the first bank. */
export function selectSource(
  sources: readonly FundingSource[],
  preferredIds: readonly (string | null | undefined)[],
) {
  const usable = sources.filter(({ id }) => id !== '');
  const [preferred] = preferredIds.flatMap((id) => usable.filter((source) => source.id === id));
  return preferred ?? usable.find(({ target }) => target.external);
}
