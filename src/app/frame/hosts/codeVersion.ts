import { device } from '@/platform/device';

/** How the backend and the error reports name this build: "4.2.0-(317)". */
export function codeVersion() {
  return `${device.appVersion}-(${device.buildNumber})`;
}
