import { useEffect, useEffectEvent } from 'react';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useAuth } from '@/app/frame/session/useAuth';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation } from '@/app/vocabulary';
import { PromptMessage } from '../biometrics/signedPayload';
import { useBiometrics } from '../biometrics/useBiometrics';
import { useOpenMfaVerification } from '../mfa/useOpenMfaVerification';
import type { LogInValues } from './logInSchema';
import { useLogin } from './useLogin';

/** The failure's text, when it says more than that something went wrong. */
function reasonFor({ kind, handled, text }: RequestFailure) {
  return handled || kind === 'antiAbuse' || kind === 'noPayload' ? null : text;
}

/** The page's two ways in. They share one guard, so neither starts while the other runs. */
export function useLogInAttempts(typedContact: string) {
  const openMfaVerification = useOpenMfaVerification();
  const { enqueueSnackbar } = useOverlay();
  const { savedLoginContactInformation: savedContact } = useAuth();
  const { resetForm } = useSignUpForm();
  const biometrics = useBiometrics();
  const { logIn, loading } = useLogin({ email: typedContact, screen: Navigation.LogIn });
  const { submit } = useSubmitGuard({ repeatable: true });

  function logInWithPassword(values: LogInValues, wantsBiometrics: boolean) {
    const { contactInformation: username, password } = values;
    const shouldRegisterBiometrics = wantsBiometrics && !biometrics.isBiometricsEnabled;

    return submit(() => logIn(username, password, undefined, shouldRegisterBiometrics), {
      onSuccess(attempt) {
        if (attempt) {
          openMfaVerification(attempt, {
            mfaMutationType: MfaMutation.Login,
            username,
            password,
            shouldRegisterBiometrics,
          });
        }
        resetForm();
      },
      onFailure: (failure) =>
        enqueueSnackbar({
          body: reasonFor(failure) ?? 'an unknown error occurred',
          showSupportLink: true,
        }),
    });
  }

  async function promptAndLogIn() {
    const prompt = await biometrics.promptAuthentication(PromptMessage.LogIn).catch(() => null);
    // A user who cancels needs no telling.
    if (!prompt) return;
    if (!prompt.success || !savedContact) {
      const body = `${biometrics.availableBiometryType ?? 'Biometric'} authentication failed`;
      enqueueSnackbar({ body, showSupportLink: false });
      return;
    }

    const { signature, salt, nonce } = prompt;
    const attempt = await logIn(savedContact, undefined, { signature, salt, nonce });
    void biometrics.setAutomaticBiometricLogin(true);
    resetForm();
    if (attempt) {
      openMfaVerification(attempt, { mfaMutationType: MfaMutation.Login, username: savedContact });
    }
  }

  function logInWithBiometrics() {
    return submit(promptAndLogIn, {
      onFailure(failure) {
        const body = reasonFor(failure);
        if (body) enqueueSnackbar({ body, showSupportLink: false });
      },
    });
  }

  const onOpen = useEffectEvent(() => {
    if (biometrics.shouldTriggerBiometricLogin) void logInWithBiometrics();
  });
  useEffect(() => onOpen(), []);

  return { logInWithPassword, logInWithBiometrics, loading };
}
