const defaults = require('../src/platform/settings/defaults.json');

const BUILD_KINDS = ['deploy', 'adhoc', 'beta', 'local', 'test'];
/** The domains and the phone numbers that are reserved for examples. */
const EXAMPLE_VALUE = /\bexample\.(com|net|org)\b|\.example\b|^com\.example\.|555\D?01\d\d$/;

/** Settings that only shape the native projects, and so stay out of the app's bundle. */
const nativeDefaults = {
  APP_IDENTIFIER: 'com.example.alderquay',
  IOS_BUILD_NUMBER: '1',
  ANDROID_VERSION_CODE: '1',
  APP_LINK_DOMAIN: 'app.example.com',
  GOOGLE_SERVICES_PLIST: './config/firebase.example.plist',
  GOOGLE_SERVICES_JSON: './config/firebase.example.json',
  INTERCOM_APP_ID: '',
  INTERCOM_IOS_API_KEY: '',
  INTERCOM_ANDROID_API_KEY: '',
};

const givenOf = (known, env) =>
  Object.fromEntries(Object.keys(known).flatMap((key) => (env[key] ? [[key, env[key]]] : [])));

/** Reads the build's settings from the environment, and refuses those unfit for its kind. */
function readBuildSettings(env = process.env) {
  const given = givenOf(defaults, env);
  const native = { ...nativeDefaults, ...givenOf(nativeDefaults, env) };
  const kind = given.ENV ?? defaults.ENV;
  const standInsOnPhones = env.STAND_INS === '1';

  if (!BUILD_KINDS.includes(kind)) throw new Error(`ENV must be one of ${BUILD_KINDS.join(', ')}.`);
  if (standInsOnPhones && kind !== 'local' && kind !== 'test') {
    throw new Error(`STAND_INS=1 is only for "local" and "test" builds, not "${kind}".`);
  }
  if (kind === 'deploy') {
    const examples = Object.entries({ ...defaults, ...given, ...native })
      .filter(([, value]) => EXAMPLE_VALUE.test(value))
      .map(([key]) => key);
    if (examples.length > 0) {
      throw new Error(`A "deploy" build needs real values for: ${examples.join(', ')}.`);
    }
  }
  return { kind, given, native, standInsOnPhones };
}

module.exports = { readBuildSettings };
