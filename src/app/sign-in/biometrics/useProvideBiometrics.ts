import { useParseError } from '@/app/frame/errors/useParseError';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useAuth } from '@/app/frame/session/useAuth';
import { storedFlag } from '@/app/frame/storage/storedValue';
import { useStoredValue } from '@/app/frame/storage/useStoredValue';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { NavigationState } from '@/app/vocabulary';
import { biometrics } from '@/platform/biometrics';
import { payloadToSign, PromptMessage } from './signedPayload';
import type { BiometricsContextValue } from './useBiometrics';
import { useDeviceKeys } from './useDeviceKeys';
import { useRegisterSignatureAuthenticationKey } from './useRegisterSignatureAuthenticationKey';
import { useSensor } from './useSensor';

const automaticFlag = storedFlag('automaticallyLogInWithBiometrics');

export function useProvideBiometrics(): BiometricsContextValue {
  const { savedLoginContactInformation: savedContact } = useAuth();
  const { navigationState } = useNavigationContext();
  const { parseAndLogError } = useParseError();
  const { registerSignatureAuthenticationKey: sendKey } = useRegisterSignatureAuthenticationKey();
  const { value: isAutomatic, controls: automatic } = useStoredValue(automaticFlag);
  const keys = useDeviceKeys();
  const sensor = useSensor(keys.isEnabled);

  const setAutomaticBiometricLogin = useStableCallback(async (flag: boolean) =>
    automatic.set(flag),
  );

  const disableBiometrics = useStableCallback(() => {
    keys.setEnabled(false);
    return keys.deleteKeys();
  });

  const promptAuthentication = useStableCallback(
    async (promptMessage: PromptMessage, salt?: string) => {
      const unsigned = payloadToSign(salt ?? savedContact ?? '');
      const outcome = await biometrics
        .sign({ promptMessage, payload: unsigned.payload })
        .catch(() => null);
      if (!outcome || outcome.error) throw new Error('Biometric authentication failed');

      keys.setEnabled(true);
      return { ...unsigned, signature: outcome.signature ?? '', success: outcome.success };
    },
  );

  async function registerNewKeys(salt: string, token?: string) {
    await disableBiometrics();
    const publicKey = await biometrics.createKeys();
    const { success, nonce, signature } = await promptAuthentication(PromptMessage.SetUp, salt);
    if (!success) throw new Error('The biometric prompt was not passed');

    const signedPayload = { salt, nonce, signature };
    await sendKey({ keyId: keys.keyId, publicKey, signedPayload }, token);
    automatic.set(true);
    await keys.checkKeys();
  }

  const registerSignatureAuthenticationKey = useStableCallback((salt: string, token?: string) =>
    registerNewKeys(salt, token).catch((cause: unknown) => {
      parseAndLogError(cause);
      void disableBiometrics();
      throw new Error('Biometric registration failed', { cause });
    }),
  );

  const isBiometricLoginAvailable =
    keys.hasKeys && keys.isEnabled && Boolean(savedContact) && !navigationState;

  return {
    ...sensor,
    isBiometricsEnabled: keys.isEnabled,
    showBiometricLoading:
      sensor.availableBiometryType !== null && navigationState === NavigationState.PostLoginLoading,
    isBiometricLoginAvailable,
    shouldTriggerBiometricLogin: isBiometricLoginAvailable && isAutomatic,
    keyId: keys.keyId,
    promptAuthentication,
    registerSignatureAuthenticationKey,
    disableBiometrics,
    setAutomaticBiometricLogin,
  };
}
