import { useState } from 'react';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { AffiliateEventName, strings } from '@/app/vocabulary';
import { codeFormatError, normalizeCode, refusalReason } from './referralRules';
import { useEstablishReferralSessionForNewUsers } from './useEstablishReferralSessionForNewUsers';
import { useReferralCodeStatus } from './useReferralCodeStatus';

/** Checks the code as it is typed, and opens the referral session as soon as it is valid. */
export function useReferralField() {
  const { referralSessionId, setReferralSessionId } = useSignUpForm();
  const { referralCodeStatus, isCodeValid } = useReferralCodeStatus();
  const { establishReferralSessionForNewUsers } = useEstablishReferralSessionForNewUsers();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { enqueueSnackbar } = useOverlay();
  const { submit, busy } = useSubmitGuard();
  const [typed, setTyped] = useState('');
  const [isTouched, setIsTouched] = useState(false);
  // Both name their code, so that neither shows under another one.
  const [invalidCode, setInvalidCode] = useState<string>();
  const [refusal, setRefusal] = useState<{ code: string; reason: string }>();

  const currentCode = normalizeCode(typed);
  const formatError = isCodeValid ? undefined : codeFormatError(currentCode);

  function showFailure(code: string, failure: RequestFailure) {
    if (failure.kind === 'refused') return setRefusal({ code, reason: refusalReason(failure) });
    setInvalidCode(code);
    if (!failure.handled) enqueueSnackbar({ body: failure.text });
  }

  function openSession(code: string) {
    void sendAffiliateEvent(AffiliateEventName.ValidReferralCodeEnteredNewUser);
    return establishReferralSessionForNewUsers(code);
  }

  async function check(text: string) {
    const code = normalizeCode(text);
    if (!(await referralCodeStatus(text)) || code === refusal?.code) return;
    await submit(() => openSession(code), {
      onSuccess: (session) => setReferralSessionId(session.referralSessionId),
      onFailure: (failure) => showFailure(code, failure),
    });
  }

  /** Whether the user may go on. A code whose check has not been answered does not hold them up. */
  function validate() {
    if (referralSessionId) return true;
    setIsTouched(true);
    if (formatError) return false;
    const isInvalid = currentCode !== '' && isCodeValid === false;
    if (isInvalid) setInvalidCode(currentCode);
    return !isInvalid;
  }

  function shownError() {
    if (refusal?.code === currentCode) return refusal.reason;
    if (invalidCode === currentCode) return strings.CREATE_ACCOUNT.REFERRAL_CODE_ERROR;
    return isTouched ? formatError : undefined;
  }

  return {
    hasSession: Boolean(referralSessionId),
    isEstablishing: busy,
    error: shownError(),
    validate,
    inputProps: {
      value: typed,
      onChangeText(text: string) {
        setInvalidCode(undefined);
        setTyped(text);
        void check(text);
      },
      onFocus: () => setInvalidCode(undefined),
      onBlur() {
        setIsTouched(true);
        void check(typed);
      },
    },
  };
}
