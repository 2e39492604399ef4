import type { FundsTransferTarget, RecurringTransferSchedule } from '@/app/api/records';
import type { TransferSelection } from '../targets/transferSelections';

type ScheduleSide = Pick<TransferSelection, 'label' | 'value' | 'accountId' | 'type'>;

export interface ScheduleSides {
  fromSelection?: ScheduleSide;
  toSelection?: ScheduleSide;
}

/** Read from the schedule itself, so that one whose bank is no longer on offer can be cancelled. */
export function sidesOfSchedule({ source, destination, account }: RecurringTransferSchedule) {
  return {
    fromSelection: { label: source?.descriptiveName ?? '', value: source?.id ?? '' },
    toSelection: {
      label: destination?.descriptiveName ?? '',
      value: destination?.id ?? '',
      accountId: account?.id,
    },
  } satisfies ScheduleSides;
}

/** Only a linked bank can pay for a schedule. */
export function bankChoices(targets: readonly FundsTransferTarget[]) {
  return targets
    .filter(({ external }) => external)
    .map(({ name, fromBankAccount, toTargets }) => ({
      label: name ?? '',
      value: fromBankAccount?.id ?? '',
      destinations: (toTargets ?? []).map((to) => ({
        label: to.name ?? '',
        value: to.toBankAccount?.id ?? '',
        isBankAccount: Boolean(to.external),
        accountId: to.account?.id,
        type: to.account?.type ?? undefined,
      })),
    }));
}

type Bank = ReturnType<typeof bankChoices>[number];

export function defaultDestination(bank: Bank | undefined) {
  return bank?.destinations.find(({ isBankAccount }) => !isBankAccount) ?? bank?.destinations[0];
}

/** An id that is not on offer is no choice, and a bank's only destination needs no choosing. */
export function chosenSides(banks: readonly Bank[], fromId?: string, toId?: string) {
  const fromSelection = banks.find(({ value }) => value === fromId);
  const toSelections = fromSelection?.destinations ?? [];
  const toSelection =
    toSelections.length === 1 ? toSelections[0] : toSelections.find(({ value }) => value === toId);

  return { fromSelection, toSelection, toSelections };
}
