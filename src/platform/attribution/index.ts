import appsFlyer from 'react-native-appsflyer';
import type { Attribution } from './types';

const TRACKING_AUTHORIZATION_WAIT_SECONDS = 10;

export const attribution: Attribution = {
  async start({ devKey, appStoreId }) {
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
    appsFlyer.setCustomerUserId(id);
  },
  async logEvent(name, revenueDollars) {
    return appsFlyer.logEvent(name, { af_revenue: revenueDollars, af_currency: 'USD' });
  },
};
