import { useEffect, useState } from 'react';
import { storedText } from '@/app/frame/storage/storedValue';
import { useStoredValue } from '@/app/frame/storage/useStoredValue';
import { biometrics } from '@/platform/biometrics';
import type { SensorKind } from '@/platform/biometrics/types';

const lastSeenSensor = storedText('availableBiometryType');

const DISPLAY_NAMES: Record<SensorKind, string> = {
  TouchID: 'Fingerprint Scan',
  FaceID: 'Face ID',
  Biometrics: 'Biometrics',
};

/** The device's sensor. It is looked for again whenever biometric log-in is switched on or off. */
export function useSensor(isBiometricsEnabled: boolean) {
  const [sensor, setSensor] = useState<SensorKind | null>(null);
  const { value: deviceBiometryType, controls } = useStoredValue(lastSeenSensor, (failure) =>
    console.warn('Failed to get device biometric type', failure),
  );

  useEffect(() => {
    biometrics.availableSensor().then(
      (kind) => {
        if (!kind) return;
        setSensor(kind);
        controls.set(kind);
      },
      (failure: unknown) => console.warn('Failed to check the biometric sensor', failure),
    );
  }, [isBiometricsEnabled, controls]);

  return { availableBiometryType: sensor && DISPLAY_NAMES[sensor], deviceBiometryType };
}
