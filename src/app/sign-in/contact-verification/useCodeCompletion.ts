import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useScreenSnackbar } from '@/app/ui/overlay/useScreenSnackbar';
import { getSnackbarPresetByVerifyError } from './getSnackbarPresetByVerifyError';
import {
  useCompleteEmailVerification,
  useCompleteSmsVerification,
} from './useCompleteVerification';
import {
  emailCompletionInput,
  smsCompletionInput,
  type VerificationTarget,
} from './verificationInputs';

/** Sends the typed code. After a success it stays busy until the host screen has moved on. */
export function useCodeCompletion(target: VerificationTarget, { byEmail }: { byEmail: boolean }) {
  const navigation = useNavigation();
  const showSnackbar = useScreenSnackbar();
  const { confirmContact } = useSignUpForm();
  const { completeEmailVerification } = useCompleteEmailVerification();
  const { completeSmsVerification } = useCompleteSmsVerification();
  const guard = useSubmitGuard({ repeatable: true });
  const [isAccepted, setIsAccepted] = useState(false);

  useEffect(() => navigation.addListener('blur', () => setIsAccepted(false)), [navigation]);

  async function send(code: string) {
    if (byEmail) await completeEmailVerification({ input: emailCompletionInput(code, target) });
    else await completeSmsVerification({ input: smsCompletionInput(code, target) });
  }

  function complete(code: string) {
    if (isAccepted) return;
    void guard.submit(() => send(code), {
      onSuccess: () => {
        setIsAccepted(navigation.isFocused());
        confirmContact(target.secureId);
      },
      onFailure: (failure) =>
        failure.handled || showSnackbar(getSnackbarPresetByVerifyError(failure)),
    });
  }

  return { complete, isCompleting: guard.busy || isAccepted };
}
