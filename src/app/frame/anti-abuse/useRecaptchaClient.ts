import { useEffect } from 'react';
import { withTimeout } from '@/app/frame/requests/withTimeout';
import { Host } from '@/app/vocabulary';
import { antiAbuse } from '@/platform/anti-abuse';
import { device } from '@/platform/device';
import { errorReporter } from '@/platform/error-reporting';
import { settings } from '@/platform/settings';

const START_TIMEOUT_MS = 10_000;

function siteKeyFor(host: Host | null) {
  const platform = device.os === 'ios' ? 'IOS' : 'ANDROID';
  if (settings.ENV === 'test') {
    return platform === 'IOS'
      ? settings.RECAPTCHA_API_KEY_IOS_TEST
      : settings.RECAPTCHA_API_KEY_ANDROID_CI;
  }
  const backend = host === null || host === Host.Production ? 'PRODUCTION' : 'TEST';
  return settings[`RECAPTCHA_API_KEY_${platform}_${backend}`];
}

/** Starts the anti-abuse client for the host, and returns its site key. */
export function useRecaptchaClient(host: Host | null) {
  const siteKey = siteKeyFor(host) || null;

  useEffect(() => {
    if (!host || !siteKey) return;
    withTimeout(antiAbuse.start(siteKey), START_TIMEOUT_MS, 'The client did not start').catch(
      (failure: unknown) =>
        errorReporter.error(`error initializing recaptcha: ${String(failure || 'unknown')}`),
    );
  }, [host, siteKey]);

  return siteKey;
}
