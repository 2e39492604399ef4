const { readFileSync } = require('node:fs');
const defaults = require('../src/platform/settings/defaults.json');
const { readBuildSettings } = require('./buildSettings');

/** A "deploy" build's settings, with something real in place of every default. */
const fitToDeploy = {
  ...Object.fromEntries(
    Object.entries({ ...defaults, ...readBuildSettings({}).native })
      .filter(([, value]) => value)
      .map(([key]) => [key, 'https://real.invalid']),
  ),
  ENV: 'deploy',
  ANDROID_VERSION_CODE: '1000012000',
  API_TOKEN_PRODUCTION: 'token',
  RECAPTCHA_API_KEY_IOS_PRODUCTION: 'key',
  RECAPTCHA_API_KEY_ANDROID_PRODUCTION: 'key',
};

test('accepts a "deploy" build with real settings', () => {
  const env = { ...fitToDeploy, BETA: 'false', TEST_PR_ENV: 'pr-7', USE_TEST_PR_ENV: 'false' };
  expect(readBuildSettings(env).kind).toBe('deploy');
});

test('a "deploy" build carries nothing of the other environments', () => {
  const theirs = [
    'API_HOST_STAGING',
    'API_TOKEN_AWS',
    'TEST_PR_API_TOKEN',
    'REALTIME_DATABASE_URL_DEVELOP',
    'LAUNCH_DARKLY_TEST_KEY',
    'RECAPTCHA_API_KEY_ANDROID_CI',
  ];
  const env = Object.fromEntries(theirs.map((key) => [key, 'http://real.invalid']));
  expect(readBuildSettings({ ...fitToDeploy, ...env })).toEqual(readBuildSettings(fitToDeploy));
});

test.each([
  ['API_TOKEN_PRODUCTION', ''],
  ['RECAPTCHA_API_KEY_IOS_PRODUCTION', ''],
  ['RECAPTCHA_API_KEY_ANDROID_PRODUCTION', ''],
  ['API_HOST_PRODUCTION', 'http://real.invalid'],
  ['ANDROID_VERSION_CODE', '12'],
  ['ANDROID_VERSION_CODE', '000012000'],
  ['BETA', 'true'],
])('refuses a "deploy" build with %s=%s, by name', (key, value) => {
  expect(() => readBuildSettings({ ...fitToDeploy, [key]: value })).toThrow(`: ${key}.`);
});

test('a "deploy" build with an Intercom app needs its key for each phone', () => {
  const env = { ...fitToDeploy, INTERCOM_APP_ID: 'app', INTERCOM_IOS_API_KEY: 'key' };
  expect(() => readBuildSettings(env)).toThrow(': INTERCOM_ANDROID_API_KEY.');
  expect(() => readBuildSettings({ ...env, INTERCOM_ANDROID_API_KEY: 'key' })).not.toThrow();
});

test.each([
  [{ BUILD_KIND: 'deploy' }, /real values for: .*API_HOST_PRODUCTION.*APP_IDENTIFIER/],
  [{ ENV: 'adhoc', STAND_INS: '1' }, /only for "local" and "test"/],
  [{ ENV: 'production' }, /must be one of/],
])('refuses to build with %j', (env, reason) => {
  expect(() => readBuildSettings(env)).toThrow(reason);
});

test('passes on only the known settings of the environment', () => {
  const { given } = readBuildSettings({ BETA: 'true', BRANCH_NAME: '', SIGNING_PASSWORD: 'x' });
  expect(given).toEqual({ BETA: 'true' });
});

test('.env.example lists every setting but the one that Expo refuses to load', () => {
  const example = readFileSync('.env.example', 'utf8');
  const keys = [...Object.keys(defaults), ...Object.keys(readBuildSettings({}).native)];
  expect(keys.filter((key) => !example.includes(`\n${key}=`))).toEqual(['ENV']);
});
