import type { FundsTransferTarget, FundsTransferToTarget } from '@/app/api/records';

/** The account type of a source that is a linked bank account. */
export const EXTERNAL_ACCOUNT_TYPE = 'external';

/** One entry of a source or destination picker. */
export interface TransferSelection {
  label: string;
  /** The id of the bank-account record that stands for this side. */
  value: string;
  isBankAccount: boolean;
  accountId?: string;
  /** Absent for a bank account. */
  name?: string;
  type?: string;
  /** The most that the backend allows to this destination. */
  clearedBalanceCents?: number;
}

type Side = Pick<FundsTransferToTarget, 'name' | 'external'>;

function selectionOf(side: Side, record: FundsTransferToTarget['toBankAccount']) {
  return {
    label: record?.descriptiveName ?? '',
    value: record?.id ?? '',
    isBankAccount: Boolean(side.external),
    accountId: record?.connectedTrustlines?.[0]?.account?.id,
    name: side.external ? undefined : (side.name ?? undefined),
  };
}

function banksFirst(selections: TransferSelection[]) {
  const usable = selections.filter(({ value }) => value !== '');
  return [
    ...usable.filter(({ isBankAccount }) => isBankAccount),
    ...usable.filter(({ isBankAccount }) => !isBankAccount),
  ];
}

export function sourceSelections(targets: readonly FundsTransferTarget[]) {
  return banksFirst(
    targets.map((target) => ({
      ...selectionOf(target, target.fromBankAccount),
      type: target.external ? EXTERNAL_ACCOUNT_TYPE : (target.accounts?.[0]?.type ?? undefined),
    })),
  );
}

/** The first entry is the source's default destination. */
export function destinationSelections(
  targets: readonly FundsTransferTarget[],
  fromBankAccountId: string | undefined,
) {
  const source = targets.find(({ fromBankAccount }) => fromBankAccount?.id === fromBankAccountId);
  return banksFirst(
    (source?.toTargets ?? []).map((toTarget) => ({
      ...selectionOf(toTarget, toTarget.toBankAccount),
      type: toTarget.account?.type ?? undefined,
      clearedBalanceCents: toTarget.maximumAllowedAmountCents ?? undefined,
    })),
  );
}
