import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { mayBeIgnored } from '@/app/frame/requests/mayBeIgnored';
import { useAuth } from '@/app/frame/session/useAuth';
import { useBiometrics } from '@/app/sign-in/biometrics/useBiometrics';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';
import { openSystemSettings } from '../../settings/system-settings/openSystemSettings';
import { ActiveState } from './ActiveState';
import { SettingButton } from './SettingButton';

const { SECURITY } = strings;

export function BiometricSettings({ email }: { email?: string | null }) {
  const { savedLoginContactInformation, setSavedLoginContactInformation, isAssumingIdentity } =
    useAuth();
  const { ownsLoginContact } = useAccounts();
  const {
    availableBiometryType,
    deviceBiometryType,
    isBiometricsEnabled,
    disableBiometrics,
    registerSignatureAuthenticationKey,
  } = useBiometrics();

  // After a sign-up on somebody's phone, its key still opens the owner's account.
  const isActive = isBiometricsEnabled && ownsLoginContact;

  function enableBiometrics() {
    const contact = email ?? savedLoginContactInformation ?? '';
    // The new key replaces whoever's was there, and opens this account only.
    void setSavedLoginContactInformation(contact);
    // A failure has been reported, and leaves the setting off for the user to see.
    void mayBeIgnored(registerSignatureAuthenticationKey(contact));
  }

  // Staff in a user's name could log in to the account with such a key ever after.
  if (isAssumingIdentity) return null;
  if (availableBiometryType) {
    return (
      <>
        <Block divider my3 />
        <CustomText unmask bold mb1>
          {`${availableBiometryType}  |  `}
          <ActiveState isActive={isActive} />
        </CustomText>
        <CustomText unmask light mb1>
          {formatString(SECURITY.BIOMETRIC_COPY, availableBiometryType)}
        </CustomText>
        <SettingButton
          testID="biometricButton"
          title={isActive ? SECURITY.TURN_OFF : SECURITY.TURN_ON}
          onPress={isActive ? disableBiometrics : enableBiometrics}
        />
      </>
    );
  }

  // A sensor that was usable once and is not now has been denied in the system's settings.
  if (!deviceBiometryType) return null;
  return (
    <Block alignStart>
      <Block divider my3 />
      <CustomText bold>{deviceBiometryType}</CustomText>
      <TextButton underline italic light onPress={openSystemSettings}>
        {formatString(SECURITY.BIOMETRIC_SETTINGS, deviceBiometryType)}
      </TextButton>
    </Block>
  );
}
