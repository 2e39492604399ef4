import { IssueUserJwtDocument } from '@/app/api/generated/operations';
import type { MfaAttempt } from '@/app/api/records';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useInFlight } from '@/app/frame/requests/useInFlight';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useAuth } from '@/app/frame/session/useAuth';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import {
  AuthenticationErrorCode,
  MfaSourceApplication,
  Navigation,
  NavigationState,
  strings,
} from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import type { SignedPayload } from '../biometrics/signedPayload';
import { useBiometrics } from '../biometrics/useBiometrics';
import { contactCredential } from './contactInformation';
import { useGhostLogIn } from './useGhostLogIn';

interface LoginOptions {
  /** The contact that the caller's form holds. It goes with reports, and salts a new biometric key. */
  email?: string | null;
  /** Selects the wording of a refusal. */
  screen: Navigation;
  /** Takes the text of a failed `ghostLogIn`. */
  onError?: (text: string) => void;
}

type Refusal = RequestFailure<{ mfaAttempt?: MfaAttempt | null }>;

/**
 * `logIn` resolves with null once the user is signed in, or with the attempt when the backend asks
 * for MFA. Otherwise it rejects with a `RequestFailure`.
 */
export function useLogin({ email, screen, onError }: LoginOptions) {
  const auth = useAuth();
  const biometrics = useBiometrics();
  const { setNavigationState } = useNavigationContext();
  const { parseAndLogError } = useParseError(screen);
  const [loading, whileInFlight] = useInFlight();
  const untilLeft = useUntilLeft();
  const { mutate, failureOf } = useRecaptchaMutation(IssueUserJwtDocument, {
    screen,
    recaptchaScreen: Navigation.LogIn,
  });
  const staff = useGhostLogIn(screen, onError);
  const params = email ? { email } : undefined;

  async function requestToken(contact: string, password?: string | null, signed?: SignedPayload) {
    const proof = signed
      ? { signature: { signedPayload: signed, keyId: biometrics.keyId } }
      : { password };
    const credentials = { ...contactCredential(contact), ...proof, scopes: ['read', 'write'] };
    const { jwt } = await mutate(
      { input: { credentials, mfaSourceApplication: MfaSourceApplication.InvestorMobile } },
      { params },
    );
    if (jwt?.jwt) return jwt.jwt;

    throw new RequestFailure('noPayload', { text: parseAndLogError('jwt is null', params) });
  }

  /** Gives the MFA attempt that the refusal asks for, or rejects with the reason to show. */
  async function answerRefusal(refusal: Refusal) {
    const { codes, errors, payload } = refusal;
    const { isBiometricLoginAvailable, availableBiometryType: sensor } = biometrics;
    const keyIsUnknown =
      isBiometricLoginAvailable && codes.includes(AuthenticationErrorCode.ResourceNotFound);
    const passwordIsInvalid =
      isBiometricLoginAvailable && codes.includes(AuthenticationErrorCode.InvalidPassword);
    const failedAntiAbuse = codes.includes(AuthenticationErrorCode.RecaptchaAuthenticationFailed);

    if (keyIsUnknown || passwordIsInvalid) await biometrics.disableBiometrics();
    if (failedAntiAbuse) errorReporter.debug('Login Recaptcha authentication failed', params);

    if (keyIsUnknown) {
      const name = sensor ?? 'Biometrics';
      const text = `${name} key expired. Re-enable ${name} and log in again.`;
      throw new RequestFailure('refused', { text, errors });
    }
    if (failedAntiAbuse) {
      throw new RequestFailure('refused', { text: strings.RESULTS.RECAPTCHA_LOGIN_ERROR, errors });
    }
    if (codes.includes(AuthenticationErrorCode.MfaRequired) && payload?.mfaAttempt) {
      return payload.mfaAttempt;
    }
    throw refusal;
  }

  function registerBiometrics(token: string) {
    return biometrics
      .registerSignatureAuthenticationKey(email ?? '', token)
      .catch((cause: Error) => {
        const text = parseAndLogError(
          `Failed to register biometric keys: ${cause.message}`,
          params,
        );
        throw new RequestFailure('other', { text, cause });
      });
  }

  function exchange(
    contactInformation: string,
    password?: string | null,
    signedPayload?: SignedPayload,
    shouldRegisterBiometrics = false,
  ) {
    async function signIn(token: string) {
      void auth.setSavedLoginContactInformation(contactInformation);
      if (shouldRegisterBiometrics) await untilLeft(registerBiometrics(token));
      auth.setUserJwt(token);
      auth.setLoginCredentials({ contactInformation, password: password ?? undefined });
      await setNavigationState(NavigationState.PostLoginLoading);
      return null;
    }

    async function answerFailure(thrown: unknown) {
      const failure = failureOf(thrown);
      // Without an answer the saved contact stays: the phone's biometric key is good only with it.
      if (failure.kind !== 'refused') throw failure;
      await auth.setSavedLoginContactInformation(contactInformation);
      return answerRefusal(failure);
    }

    const answer = requestToken(contactInformation, password, signedPayload);
    return untilLeft(answer).then(signIn, answerFailure);
  }

  const logIn = useStableCallback((...credentials: Parameters<typeof exchange>) =>
    whileInFlight(exchange(...credentials)),
  );

  return { logIn, ghostLogIn: staff.ghostLogIn, loading: loading || staff.loading };
}
