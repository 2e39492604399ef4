import { useEffect, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';
import { useFundsTransferTargets } from '../targets/useFundsTransferTargets';
import { useLeadToBanks } from '../targets/useLeadToBanks';
import { whenKnown } from '../transfer-form/formReads';
import { sidesAndAmountOf, usePrefilledEntries } from '../transfer-form/usePrefilledEntries';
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

interface TransferFundsOptions {
  handleTransferConfirmationData: (transfer: OneTimeTransfer) => void;
  initialAmountCents?: number;
  /** The prefill. Its sides and amount are compared by value, and taken whenever they change. */
  fundsTransferParams?: FundsTransferParams | null;
}

/** The form of a one-time transfer: a source, a destination and an amount. */
export function useTransferFunds({
  handleTransferConfirmationData,
  initialAmountCents,
  fundsTransferParams,
}: TransferFundsOptions) {
  const { accounts, accredited } = useAccounts();
  const signUpForm = useSignUpForm();
  const { fundsTransferTargets, lacksBank, ...reads } = useFundsTransferTargets();
  const leadToBanks = useLeadToBanks();

  const [entries, enter] = usePrefilledEntries(
    sidesAndAmountOf(fundsTransferParams ?? { amountCents: signUpForm.amountCents }),
  );
  const [isTouched, setIsTouched] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [amountCentsError, setAmountCentsError] = useState<string>();

  const sides = transferSides(fundsTransferTargets ?? [], accounts, entries);
  const { fromSelection, toSelection } = sides;
  const fromBankAccountId = fromSelection?.value ?? '';
  const toBankAccountId = toSelection?.value ?? '';
  // With both sides chosen it is a move between accounts, or a broken bank that can be mended on the way.
  const awaitsBank = lacksBank && (!fromSelection || !toSelection);
  const amountCents =
    entries.amountCents ??
    initialAmountCents ??
    (accredited ? ACCREDITED_STARTING_CENTS : STARTING_CENTS);

  const validateAmount = useStableCallback(() => {
    const error =
      fundsTransferTargets && !awaitsBank
        ? amountError(amountCents, fromSelection, toSelection)
        : undefined;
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
    if (awaitsBank) {
      const source = accounts.find(({ id }) => id === fromSelection?.accountId);
      const isNewAndEmpty = source?.isFirstFundsTransfer && source.balance?.balanceCents === 0;
      // What was to leave an account must not come back as a deposit.
      return leadToBanks(!fromSelection || isNewAndEmpty ? { amountCents } : null);
    }

    setIsTouched(true);
    setIsSubmitted(true);
    if (validateAmount() && fromSelection && toSelection) {
      handleTransferConfirmationData({ amountCents, fromSelection, toSelection });
    }
  }

  const needsSides = isSubmitted && fundsTransferTargets !== undefined;

  return {
    ...sides,
    reads,
    amountCents,
    fromBankAccountId,
    toBankAccountId,
    amountCentsError,
    fromBankAccountIdError: needsSides && !fromSelection ? strings.ERROR.REQUIRED : undefined,
    toBankAccountIdError: needsSides && !toSelection ? strings.ERROR.REQUIRED : undefined,
    availableWithdrawMsg: toSelection ? availabilityText(fromSelection, toSelection) : null,
    /** Also moves the destination to this source's default. */
    setFromBankAccountId: (id: string) =>
      choose({ fromBankAccountId: id, toBankAccountId: undefined }),
    setToBankAccountId: (id: string) => choose({ toBankAccountId: id }),
    /**
     * Takes the proposed sides along, as the user has seen them: later news must not change them. Only
     * a bank that replaces a broken one may.
     */
    setAmountCents: (cents: number) =>
      enter({
        ...(fromSelection && toSelection && !lacksBank
          ? { fromBankAccountId, toBankAccountId }
          : {}),
        amountCents: cents,
      }),
    handleAmountCentsBlur,
    handleSubmit: whenKnown(reads, handleSubmit),
  };
}

export type OneTimeForm = ReturnType<typeof useTransferFunds>;
