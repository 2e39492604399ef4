import { TextButton } from '@/app/ui/buttons/TextButton';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { SwitchTrack } from '@/app/ui/controls/SwitchTrack';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useBiometrics } from '../biometrics/useBiometrics';

interface BiometricRowProps {
  wantsBiometrics: boolean;
  onWantsBiometricsChange: (wanted: boolean) => void;
  onUse: () => unknown;
}

/** Offers to log in with the sensor or, before that is set up, to set it up with this log-in. */
export function BiometricRow({
  wantsBiometrics,
  onWantsBiometricsChange,
  onUse,
}: BiometricRowProps) {
  const { availableBiometryType, showBiometricLoading, isBiometricLoginAvailable } =
    useBiometrics();

  if (showBiometricLoading) return <CustomText loading my2 />;
  if (!availableBiometryType) return null;

  if (isBiometricLoginAvailable) {
    return (
      <TextButton unmask underline onPress={onUse}>
        Use {availableBiometryType}
      </TextButton>
    );
  }

  return (
    <Touchable
      role="switch"
      aria-checked={wantsBiometrics}
      onPress={() => onWantsBiometricsChange(!wantsBiometrics)}
    >
      <Block row alignCenter justifyBetween py1>
        <CustomText unmask shrink>
          Enable {availableBiometryType}
        </CustomText>
        <SwitchTrack isOn={wantsBiometrics} />
      </Block>
    </Touchable>
  );
}
