import { useState } from 'react';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import {
  DEFAULT_MINIMUM_DOLLARS,
  FIRST_INVESTMENT_PRESETS_CENTS,
  firstAmountError,
} from './firstAmountRules';

/** The amount being chosen. It goes into the sign-up form too, for the header's projection. */
export function useFirstAmount() {
  const { accredited, accountSecureId } = useAccounts();
  const bank = useBankAccountInfo(accountSecureId);
  const signUp = useSignUpForm();
  const presetsCents = FIRST_INVESTMENT_PRESETS_CENTS[accredited ? 'accredited' : 'other'];
  const minimumDollars = bank.minimumFirstTransferAmountDollars ?? DEFAULT_MINIMUM_DOLLARS;
  const [amountCents, setAmountCents] = useState(signUp.amountCents || presetsCents[0]);

  function changeAmount(cents: number) {
    setAmountCents(cents);
    signUp.setAmountCents(cents);
  }

  return {
    amountCents,
    changeAmount,
    presetsCents,
    minimumCents: minimumDollars * 100,
    /** The read that the minimum comes from. */
    bank,
    error: firstAmountError(amountCents, minimumDollars),
  };
}

export type FirstAmount = ReturnType<typeof useFirstAmount>;
