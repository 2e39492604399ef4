import { useState } from 'react';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';

/**
 * What a form holds. The prefill is compared by value, and laid over the user's entries whenever it
 * changes, so it must leave out the fields that it has nothing for.
 */
export function usePrefilledEntries<Entries extends object>(prefill: Entries) {
  const prefillKey = JSON.stringify(prefill);
  const [entries, setEntries] = useState(prefill);
  const [takenKey, setTakenKey] = useState(prefillKey);

  if (takenKey !== prefillKey) {
    setTakenKey(prefillKey);
    setEntries({ ...entries, ...prefill });
  }

  const enter = (change: Entries) => setEntries((last) => ({ ...last, ...change }));
  return [entries, enter] as const;
}

type SidesAndAmount = Pick<
  FundsTransferParams,
  'fromBankAccountId' | 'toBankAccountId' | 'amountCents'
>;

/** The prefill that a record makes. A source comes with its own destination, or with none. */
export function sidesAndAmountOf(record: FundsTransferParams | null | undefined): SidesAndAmount {
  const { fromBankAccountId, toBankAccountId, amountCents } = record ?? {};
  return {
    ...(fromBankAccountId ? { fromBankAccountId, toBankAccountId: undefined } : {}),
    ...(toBankAccountId ? { toBankAccountId } : {}),
    ...(amountCents ? { amountCents } : {}),
  };
}
