import { isDevelopmentBuild } from '@/app/frame/analytics/isDevelopmentBuild';
import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';

export function startAttribution() {
  if (isDevelopmentBuild) return;

  const { APPSFLYER_DEV_KEY_IOS: iosKey, APPSFLYER_DEV_KEY_ANDROID: androidKey } = settings;
  if (!iosKey || !androidKey) return console.warn('Missing AppsFlyer dev key');

  attribution
    .start(
      device.os === 'ios'
        ? { devKey: iosKey, appStoreId: settings.APPSFLYER_IOS_APP_ID }
        : { devKey: androidKey },
    )
    .then(
      (answer) => console.info('AppsFlyer started', answer),
      (failure: unknown) => console.warn('AppsFlyer failed to start', failure),
    );
}
