import { standIns } from '../stand-ins/handle';
import {
  LOCAL_API_TOKEN,
  LOCAL_BACKEND_ORIGIN,
  LOCAL_GRAPHQL_URL,
} from '../stand-ins/localBackend';
import defaults from './defaults.json';
import { givenSettings } from './givenSettings';
import type { Settings } from './types';

// The stand-ins call no vendor, but the app only starts a service that has a key.
const ANY_KEY = 'stand-in';

/** These win over `.env`, so that a stand-in build never reaches a real backend. */
const localSettings: Partial<Settings> = {
  ENV: givenSettings.ENV === 'test' ? 'test' : 'local',
  API_HOST_PRODUCTION: '',
  API_HOST_STAGING: LOCAL_GRAPHQL_URL,
  API_HOST_LOCAL: LOCAL_GRAPHQL_URL,
  API_HOST_AWS: '',
  API_TOKEN_PRODUCTION: '',
  API_TOKEN_STAGING: LOCAL_API_TOKEN,
  API_TOKEN_LOCAL: LOCAL_API_TOKEN,
  API_TOKEN_AWS: '',
  USE_TEST_PR_ENV: '',
  SORREL_ROLLBAR_API_KEY: ANY_KEY,
  ONE_SIGNAL_APP_ID: ANY_KEY,
  ONE_SIGNAL_TEST_APP_ID: ANY_KEY,
  APPSFLYER_DEV_KEY_IOS: ANY_KEY,
  APPSFLYER_DEV_KEY_ANDROID: ANY_KEY,
  DATADOG_CLIENT_TOKEN: ANY_KEY,
  LAUNCH_DARKLY_PRODUCTION_KEY: ANY_KEY,
  LAUNCH_DARKLY_STAGING_KEY: ANY_KEY,
  LAUNCH_DARKLY_TEST_KEY: ANY_KEY,
  RECAPTCHA_API_KEY_IOS_PRODUCTION: ANY_KEY,
  RECAPTCHA_API_KEY_IOS_TEST: ANY_KEY,
  RECAPTCHA_API_KEY_ANDROID_PRODUCTION: ANY_KEY,
  RECAPTCHA_API_KEY_ANDROID_TEST: ANY_KEY,
  RECAPTCHA_API_KEY_ANDROID_CI: ANY_KEY,
  GEOCODING_ORIGIN: LOCAL_BACKEND_ORIGIN,
  GOOGLE_MAPS_KEY: ANY_KEY,
};

export const settings: Settings = new Proxy(
  { ...defaults, ...givenSettings, ...localSettings },
  { get: (built, key: keyof Settings) => standIns.get('settings')[key] ?? built[key] },
);
