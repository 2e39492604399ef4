import appsFlyer from 'react-native-appsflyer';
import type { Attribution } from './types';

const TRACKING_AUTHORIZATION_WAIT_SECONDS = 10;

let started = false;

export const attribution: Attribution = {
  async start({ devKey, appStoreId }) {
    started = true;
    return appsFlyer.initSdk({
      devKey,
      appId: appStoreId,
      isDebug: false,
      onInstallConversionDataListener: false,
      onDeepLinkListener: false,
      timeToWaitForATTUserAuthorization: TRACKING_AUTHORIZATION_WAIT_SECONDS,
    });
  },
  setCustomerId(id) {
    if (started) appsFlyer.setCustomerUserId(id);
  },
  async logEvent(name, revenueDollars) {
    if (!started) return undefined;
    return appsFlyer.logEvent(name, { af_revenue: revenueDollars, af_currency: 'USD' });
  },
};
