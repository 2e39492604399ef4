import { useState } from 'react';
import { useParseError } from '@/app/frame/errors/useParseError';
import type { ActiveInvestment } from '../drafts/ActiveInvestment';
import type { FundsTransferParams } from '../drafts/FundsTransferParams';
import { storedTransfer } from '../drafts/storedDrafts';
import {
  AGREE_TERMS_KEY,
  AUTHORIZE_TERMS_KEY,
  SELECTED_ACCOUNT_ID_KEY,
} from '../storage/storageKeys';
import { storedFlag, storedText } from '../storage/storedValue';
import { useStoredValue } from '../storage/useStoredValue';

const storedSelection = storedText(SELECTED_ACCOUNT_ID_KEY);
const storedAuthorizeTerms = storedFlag(AUTHORIZE_TERMS_KEY);
const storedAgreeTerms = storedFlag(AGREE_TERMS_KEY);

/** The user's choices that must outlive single screens. The setters never change. */
export function useAccountDrafts() {
  const { parseAndLogError } = useParseError();
  const selection = useStoredValue(storedSelection, parseAndLogError);
  const authorizeTerms = useStoredValue(storedAuthorizeTerms, parseAndLogError);
  const agreeTerms = useStoredValue(storedAgreeTerms, parseAndLogError);
  const transfer = useStoredValue(storedTransfer, parseAndLogError);
  const [storedActiveInvestment, setStoredActiveInvestment] = useState<ActiveInvestment | null>(
    null,
  );
  const [hasDismissedSoftPrompt, setHasDismissedSoftPrompt] = useState(false);

  const [setters] = useState(() => ({
    setSelectedAccountId: (id: string | null | undefined) => selection.controls.set(id || null),
    setAuthorizeTerms: authorizeTerms.controls.set,
    setAgreeTerms: agreeTerms.controls.set,
    setStoredFundsTransfer: (params: FundsTransferParams | null) =>
      params ? transfer.controls.set(params) : transfer.controls.discard(null),
    setStoredActiveInvestment,
    setHasDismissedSoftPrompt,
  }));

  return {
    selectedAccountId: selection.value,
    authorizeTerms: authorizeTerms.value,
    agreeTerms: agreeTerms.value,
    storedFundsTransfer: transfer.value,
    storedValuesLoaded:
      selection.loaded && authorizeTerms.loaded && agreeTerms.loaded && transfer.loaded,
    storedActiveInvestment,
    hasDismissedSoftPrompt,
    ...setters,
  };
}
