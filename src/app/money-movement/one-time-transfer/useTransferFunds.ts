import { useEffect, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useStableCallback } from '@/app/frame/requests/useStableCallback';
import { strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';
import { useFundsTransferTargets } from '../targets/useFundsTransferTargets';
import { amountError, availabilityText } from './amountLimits';
import { transferSides, type NamedSides } from './transferSides';

const STARTING_CENTS = 100_000;
const ACCREDITED_STARTING_CENTS = 500_000;
const VALIDATION_DELAY_MS = 200;

/** What a valid form holds. */
export interface OneTimeTransfer {
  amountCents: number;
  fromSelection: TransferSelection;
  toSelection: TransferSelection;
}

interface Entries extends NamedSides {
  amountCents?: number;
}

interface TransferFundsOptions {
  handleTransferConfirmationData: (transfer: OneTimeTransfer) => void;
  initialAmountCents?: number;
  /** The prefill. Its sides and amount are compared by value, and taken whenever they change. */
  fundsTransferParams?: FundsTransferParams | null;
}

function withPrefill(entries: Entries, prefill: Entries): Entries {
  const { fromBankAccountId, toBankAccountId, amountCents } = prefill;
  return {
    fromBankAccountId: fromBankAccountId || entries.fromBankAccountId,
    toBankAccountId: toBankAccountId || (fromBankAccountId ? undefined : entries.toBankAccountId),
    amountCents: amountCents || entries.amountCents,
  };
}

function useEntries(prefill: Entries) {
  const { fromBankAccountId, toBankAccountId, amountCents } = prefill;
  const prefillKey = JSON.stringify([fromBankAccountId, toBankAccountId, amountCents]);
  const [entries, setEntries] = useState(() => withPrefill({}, prefill));
  const [takenKey, setTakenKey] = useState(prefillKey);

  if (takenKey !== prefillKey) {
    setTakenKey(prefillKey);
    setEntries(withPrefill(entries, prefill));
  }

  const enter = (change: Entries) => setEntries((last) => ({ ...last, ...change }));
  return [entries, enter] as const;
}

/** The form of a one-time transfer: a source, a destination and an amount. */
export function useTransferFunds({
  handleTransferConfirmationData,
  initialAmountCents,
  fundsTransferParams,
}: TransferFundsOptions) {
  const { accounts, accredited } = useAccounts();
  const signUpForm = useSignUpForm();
  const { fundsTransferTargets = [], loading } = useFundsTransferTargets();

  const [entries, enter] = useEntries(
    fundsTransferParams ?? { amountCents: signUpForm.amountCents },
  );
  const [isTouched, setIsTouched] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [amountCentsError, setAmountCentsError] = useState<string>();

  const sides = transferSides(fundsTransferTargets, accounts, entries);
  const { fromSelection, toSelection } = sides;
  const fromBankAccountId = fromSelection?.value ?? '';
  const toBankAccountId = toSelection?.value ?? '';
  const amountCents =
    entries.amountCents ??
    initialAmountCents ??
    (accredited ? ACCREDITED_STARTING_CENTS : STARTING_CENTS);

  const validateAmount = useStableCallback(() => {
    const error = amountError(amountCents, fromSelection, toSelection);
    setAmountCentsError(error);
    return error === undefined;
  });

  useEffect(() => {
    if (!isTouched) return;
    const timer = setTimeout(validateAmount, VALIDATION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isTouched, fromBankAccountId, toBankAccountId, validateAmount]);

  function choose(change: NamedSides) {
    setIsTouched(true);
    enter(change);
  }

  function handleAmountCentsBlur() {
    setIsTouched(true);
    validateAmount();
  }

  function handleSubmit() {
    setIsTouched(true);
    setIsSubmitted(true);
    if (validateAmount() && fromSelection && toSelection) {
      handleTransferConfirmationData({ amountCents, fromSelection, toSelection });
    }
  }

  return {
    ...sides,
    /** Whether the sources and destinations are still on their way. */
    loading,
    amountCents,
    fromBankAccountId,
    toBankAccountId,
    amountCentsError,
    fromBankAccountIdError: isSubmitted && !fromSelection ? strings.ERROR.REQUIRED : undefined,
    toBankAccountIdError: isSubmitted && !toSelection ? strings.ERROR.REQUIRED : undefined,
    availableWithdrawMsg: availabilityText(fromSelection, toSelection),
    /** Also moves the destination to this source's default. */
    setFromBankAccountId: (id: string) =>
      choose({ fromBankAccountId: id, toBankAccountId: undefined }),
    setToBankAccountId: (id: string) => choose({ toBankAccountId: id }),
    setAmountCents: (cents: number) => enter({ amountCents: cents }),
    handleAmountCentsBlur,
    handleSubmit,
  };
}
