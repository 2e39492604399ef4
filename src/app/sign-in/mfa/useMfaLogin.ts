import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useAuth } from '@/app/frame/session/useAuth';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { Navigation, NavigationState, strings } from '@/app/vocabulary';
import { useBiometrics } from '../biometrics/useBiometrics';
import { useLogin } from '../log-in/useLogin';
import type { EnteredCode, MfaOperation } from './MfaOperation';
import type { useMfa } from './useMfa';
import type { MfaRequest } from './useOpenMfaVerification';

const screen = Navigation.MfaVerification;

/** A log-in has no `finish`: the root swaps the whole stack once the session is signed in. */
export function useMfaLogin(
  { username, password, shouldRegisterBiometrics }: MfaRequest,
  { verifyMfaAttempt }: ReturnType<typeof useMfa>,
): MfaOperation {
  const navigation = useAppNavigation();
  const failures = useFailures({ screen });
  const { setUserJwt, setLoginCredentials } = useAuth();
  const { setNavigationState } = useNavigationContext();
  const { registerSignatureAuthenticationKey } = useBiometrics();
  const { logIn } = useLogin({ email: username ?? '', screen });
  const untilLeft = useUntilLeft();

  function registerKey(token: string) {
    return registerSignatureAuthenticationKey(username ?? '', token).then(
      () => true,
      () => false,
    );
  }

  async function handleLogin(code: EnteredCode) {
    const { jwt } = await untilLeft(verifyMfaAttempt({ ...code, isLogin: true }));
    const token = jwt?.jwt;
    if (!token) throw failures.generic('noPayload', 'verifyMfaAttempt answered without a token');

    if (shouldRegisterBiometrics && !(await untilLeft(registerKey(token)))) {
      const error = strings.RESULTS.BIOMETRIC_ERROR_MESSAGE;
      navigation.reset({ name: Navigation.LogIn, params: { error } });
      return null;
    }
    setUserJwt(token);
    setLoginCredentials({ mfaCode: code.otp });
    await setNavigationState(NavigationState.PostMfaLoginLoading);
    return null;
  }

  if (!username || !password) return { complete: handleLogin };
  return {
    complete: handleLogin,
    repeat: () => logIn(username, password, undefined, shouldRegisterBiometrics),
  };
}
