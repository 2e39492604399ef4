import type { RecurringTransferSchedule } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFundsTransferTargets } from '../targets/useFundsTransferTargets';
import { sidesAndAmountOf, usePrefilledEntries } from '../transfer-form/usePrefilledEntries';
import { bankChoices, chosenSides, defaultDestination, sidesOfSchedule } from './scheduleSides';
import { useScheduleDraft } from './useScheduleDraft';

const STARTING_CENTS = 100_000;

interface RecurringFundsTransferOptions {
  initialAmountCents?: number;
  /** The schedule being edited. Without one the form starts from the stored transfer. */
  schedule?: RecurringTransferSchedule;
}

/** The form of a recurring transfer: a bank, an account, an amount, a frequency and a start day. */
export function useRecurringFundsTransfer({
  initialAmountCents,
  schedule,
}: RecurringFundsTransferOptions) {
  const { storedFundsTransfer } = useAccounts();
  const { fundsTransferTargets = [], loading } = useFundsTransferTargets();
  const prefill = schedule ? null : storedFundsTransfer;
  const [entries, enter] = usePrefilledEntries(sidesAndAmountOf(prefill));

  const banks = bankChoices(fundsTransferTargets);
  const defaultBank = prefill ? undefined : banks[0];
  const { toSelections, ...chosen } = chosenSides(
    banks,
    entries.fromBankAccountId ?? defaultBank?.value,
    entries.toBankAccountId ?? defaultBank?.destinations[0]?.value,
  );
  const sides = schedule ? sidesOfSchedule(schedule) : chosen;
  const amountCents =
    entries.amountCents ?? (initialAmountCents || schedule?.amountCents || STARTING_CENTS);

  const draft = useScheduleDraft({ ...sides, amountCents, schedule });

  function setFromBankAccountId(id: string) {
    const destination = defaultDestination(banks.find(({ value }) => value === id));
    enter({ fromBankAccountId: id, toBankAccountId: destination?.value });
  }

  return {
    ...draft,
    ...sides,
    fromSelections: banks,
    toSelections,
    amountCents,
    loading: loading || draft.loading,
    setFromBankAccountId,
    setToBankAccountId: (id: string) => enter({ toBankAccountId: id }),
    setAmountCents: (cents: number) => enter({ amountCents: cents }),
  };
}

export type RecurringForm = ReturnType<typeof useRecurringFundsTransfer>;
