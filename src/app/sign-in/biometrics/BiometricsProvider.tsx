import type { ReactNode } from 'react';
import { BiometricsContext } from './useBiometrics';
import { useProvideBiometrics } from './useProvideBiometrics';

/** Outlives sign-out, so a user who comes back is offered the sensor again. */
export function BiometricsProvider({ children }: { children: ReactNode }) {
  return <BiometricsContext value={useProvideBiometrics()}>{children}</BiometricsContext>;
}
