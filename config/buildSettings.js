const defaults = require('../src/platform/settings/defaults.json');

const BUILD_KINDS = ['deploy', 'adhoc', 'beta', 'local', 'test'];
/** The domains and the phone numbers that are reserved for examples. */
const EXAMPLE_VALUE = /\bexample\.(com|net|org)\b|\.example\b|^com\.example\.|555\D?01\d\d$/;

/** Settings that only shape the native projects, and so stay out of the app's bundle. */
const nativeDefaults = {
  APP_IDENTIFIER: 'com.example.alderquay',
  APPLE_TEAM_ID: '',
  IOS_BUILD_NUMBER: '1',
  ANDROID_VERSION_CODE: '1',
  APP_LINK_DOMAIN: 'app.example.com',
  GOOGLE_SERVICES_PLIST: './config/firebase.example.plist',
  GOOGLE_SERVICES_JSON: './config/firebase.example.json',
  INTERCOM_IOS_API_KEY: '',
  INTERCOM_ANDROID_API_KEY: '',
};

const givenOf = (known, env) =>
  Object.fromEntries(Object.keys(known).flatMap((key) => (env[key] ? [[key, env[key]]] : [])));

const NEEDED_TO_LOG_IN = [
  'API_TOKEN_PRODUCTION',
  'RECAPTCHA_API_KEY_IOS_PRODUCTION',
  'RECAPTCHA_API_KEY_ANDROID_PRODUCTION',
];

const INTERCOM_KEYS = ['INTERCOM_IOS_API_KEY', 'INTERCOM_ANDROID_API_KEY'];

/** Each demand of a "deploy" build, with what makes a setting fail it. */
const DEPLOY_DEMANDS = {
  'needs real values for': (key, value) =>
    value ? EXAMPLE_VALUE.test(value) : NEEDED_TO_LOG_IN.includes(key),
  'with INTERCOM_APP_ID also needs': (key, value, settings) =>
    INTERCOM_KEYS.includes(key) && value === '' && settings.INTERCOM_APP_ID !== '',
  'needs an https:// address in': (key, value) =>
    key === 'API_HOST_PRODUCTION' && !value.startsWith('https://'),
  'needs the build number between two groups of three digits in': (key, value) =>
    key === 'ANDROID_VERSION_CODE' && !/^[1-9]\d{6,9}$/.test(value),
  'must not switch on': (key, value) => key === 'BETA' && !['', 'false'].includes(value),
};

/** What only the other environments need. Anyone can read the settings out of a release. */
const OTHER_ENVIRONMENTS = /(^|_)(STAGING|DEVELOP|LOCAL|AWS|TEST|CI)(_|$)/;

function demandFitToDeploy(settings) {
  const faults = Object.entries(DEPLOY_DEMANDS).flatMap(([demand, fails]) => {
    const keys = Object.keys(settings).filter((key) => fails(key, settings[key], settings));
    return keys.length > 0 ? [`A "deploy" build ${demand}: ${keys.join(', ')}.`] : [];
  });
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

/** Reads the build's settings from the environment, and refuses those unfit for its kind. */
function readBuildSettings(env = process.env) {
  // Expo refuses a `.env` that holds `ENV`, which shells also read, so there it is `BUILD_KIND`.
  const given = givenOf(defaults, { ...env, ENV: env.ENV || env.BUILD_KIND });
  const native = { ...nativeDefaults, ...givenOf(nativeDefaults, env) };
  const kind = given.ENV ?? defaults.ENV;
  const standInsOnPhones = env.STAND_INS === '1';

  if (!BUILD_KINDS.includes(kind))
    throw new Error(
      `The build kind (BUILD_KIND, or ENV) must be one of ${BUILD_KINDS.join(', ')}.`,
    );
  if (standInsOnPhones && kind !== 'local' && kind !== 'test') {
    throw new Error(`STAND_INS=1 is only for "local" and "test" builds, not "${kind}".`);
  }
  if (kind === 'deploy') {
    for (const key of Object.keys(given)) if (OTHER_ENVIRONMENTS.test(key)) delete given[key];
    demandFitToDeploy({ ...defaults, ...given, ...native });
  }
  return { kind, given, native, standInsOnPhones };
}

module.exports = { readBuildSettings };
