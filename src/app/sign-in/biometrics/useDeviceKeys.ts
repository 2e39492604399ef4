import { useEffect, useState } from 'react';
import { storedFlag } from '@/app/frame/storage/storedValue';
import { useStoredValue } from '@/app/frame/storage/useStoredValue';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { biometrics } from '@/platform/biometrics';
import { device } from '@/platform/device';

const enabledFlag = storedFlag('isBiometricsEnabled');

/** The device's key pair, and the switch that says whether it is in use. */
export function useDeviceKeys() {
  const { value: isEnabled, controls: enabled } = useStoredValue(enabledFlag);
  const [hasKeys, setHasKeys] = useState(false);
  const [keyId, setKeyId] = useState('');

  // The system removes the keys by itself, for one when a new finger or face is enrolled.
  const checkKeys = useStableCallback(() =>
    biometrics.hasKeys().then(
      (found) => {
        setHasKeys(found);
        if (found || !enabled.latest()) return;
        console.log('biometrics enabled, but no keys found.  disabling biometrics');
        enabled.set(false);
      },
      (failure: unknown) => console.warn('Failed to check biometric keys', failure),
    ),
  );

  function deleteKeys() {
    return biometrics.deleteKeys().then(
      () => setHasKeys(false),
      (failure: unknown) => console.warn('Failed to remove biometric keys', failure),
    );
  }

  useEffect(() => {
    void checkKeys();
  }, [isEnabled, checkKeys]);

  useEffect(() => {
    device
      .uniqueId()
      .then(setKeyId, (failure: unknown) => console.warn('Failed to read the device id', failure));
  }, []);

  return { isEnabled, setEnabled: enabled.set, hasKeys, keyId, checkKeys, deleteKeys };
}
