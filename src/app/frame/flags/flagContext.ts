import { device } from '@/platform/device';
import type { FlagContext } from '@/platform/feature-flags/types';

export interface FlagIdentity {
  email?: string | null;
  uuid?: string | null;
  deviceId: string;
  deviceKey: string;
  deviceType: string;
}

/** The device's share of a `FlagIdentity`. */
export async function deviceIdentity(): Promise<FlagIdentity> {
  const deviceKey = await device.uniqueId().catch(() => '');
  return { deviceId: device.modelId, deviceKey, deviceType: device.os };
}

/** Who flags are evaluated for, or null when the device cannot be told apart from others. */
export function flagContext(identity: FlagIdentity): FlagContext | null {
  const { email, uuid, deviceId, deviceKey, deviceType } = identity;
  if (!deviceId || !deviceKey || !deviceType) return null;

  return {
    kind: 'multi',
    user:
      email && uuid
        ? { kind: 'user', key: uuid, email }
        : { kind: 'user', key: 'anonymous', anonymous: true },
    device: { kind: 'device', key: deviceKey, type: deviceType },
  };
}
