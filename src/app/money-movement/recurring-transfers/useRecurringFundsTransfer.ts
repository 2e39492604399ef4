import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { RecurringTransfersParams } from '@/app/frame/navigation/params/moneyMovement';
import { useFundsTransferTargets } from '../targets/useFundsTransferTargets';
import { useLeadToBanks } from '../targets/useLeadToBanks';
import { allReads } from '../transfer-form/formReads';
import { sidesAndAmountOf, usePrefilledEntries } from '../transfer-form/usePrefilledEntries';
import { bankChoices, chosenSides, defaultDestination, sidesOfSchedule } from './scheduleSides';
import { useScheduleDraft } from './useScheduleDraft';
import { useScheduleReads } from './useScheduleReads';

const STARTING_CENTS = 100_000;

/** The form of a recurring transfer: a bank, an account, an amount, a frequency and a start day. */
export function useRecurringFundsTransfer(params: RecurringTransfersParams) {
  const { storedFundsTransfer, weeklyTransferInLeftCents } = useAccounts();
  const { fundsTransferTargets = [], lacksBank, ...targetsRead } = useFundsTransferTargets();
  const leadToBanks = useLeadToBanks();
  const scheduleReads = useScheduleReads(params);
  const { schedule, bank } = scheduleReads;
  const prefill = schedule ? null : storedFundsTransfer;
  const [entries, enter] = usePrefilledEntries(sidesAndAmountOf(prefill));

  const banks = bankChoices(fundsTransferTargets);
  // A stored schedule leaves the choice to the user. An amount alone says nothing of the bank.
  const defaultBank = prefill?.interval || prefill?.fromBankAccountId ? undefined : banks[0];
  const { toSelections, ...chosen } = chosenSides(
    banks,
    entries.fromBankAccountId ?? defaultBank?.value,
    entries.toBankAccountId ?? defaultBank?.destinations[0]?.value,
  );
  const sides = schedule ? sidesOfSchedule(schedule) : chosen;
  const amountCents =
    entries.amountCents ?? (schedule?.amountCents || params.initialAmountCents || STARTING_CENTS);

  const draft = useScheduleDraft({ ...sides, amountCents }, scheduleReads);

  function setFromBankAccountId(id: string) {
    const destination = defaultDestination(banks.find(({ value }) => value === id));
    enter({ fromBankAccountId: id, toBankAccountId: destination?.value });
  }

  function validRecord() {
    if (!lacksBank || sides.fromSelection) return draft.validRecord();
    leadToBanks({ amountCents });
    return null;
  }

  return {
    ...draft,
    validRecord,
    ...sides,
    fromSelections: banks,
    toSelections,
    amountCents,
    schedule,
    /** Fresh from the selected account's bank, or else as the accounts have it. */
    weeklyTransferInLeftCents: bank.weeklyTransferInLeftCents ?? weeklyTransferInLeftCents,
    reads: schedule ? scheduleReads : allReads(targetsRead, scheduleReads),
    setFromBankAccountId,
    setToBankAccountId: (id: string) => enter({ toBankAccountId: id }),
    setAmountCents: (cents: number) => enter({ amountCents: cents }),
  };
}

export type RecurringForm = ReturnType<typeof useRecurringFundsTransfer>;
