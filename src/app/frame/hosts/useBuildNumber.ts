import { useAuth } from '@/app/frame/session/useAuth';
import { Host } from '@/app/vocabulary';
import { device } from '@/platform/device';
import { hostAbv } from './hostAbv';

/** The version text shown to users: "4.2.0 (317) s". */
export function useBuildNumber() {
  const { host, customHostName } = useAuth();
  const suffix = host === Host.Custom ? (customHostName ?? Host.Custom) : hostAbv(host);
  return `${device.appVersion} (${device.buildNumber}) ${suffix}`;
}
