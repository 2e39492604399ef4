const { readFileSync } = require('node:fs');
const defaults = require('../src/platform/settings/defaults.json');
const { readBuildSettings } = require('./buildSettings');

test.each([
  [{ ENV: 'deploy' }, /real values for: .*API_HOST_PRODUCTION.*APP_IDENTIFIER/],
  [{ ENV: 'adhoc', STAND_INS: '1' }, /only for "local" and "test"/],
  [{ ENV: 'production' }, /ENV must be one of/],
])('refuses to build with %j', (env, reason) => {
  expect(() => readBuildSettings(env)).toThrow(reason);
});

test('passes on only the known settings of the environment', () => {
  const { given } = readBuildSettings({ BETA: 'true', BRANCH_NAME: '', SIGNING_PASSWORD: 'x' });
  expect(given).toEqual({ BETA: 'true' });
});

test('.env.example lists every setting', () => {
  const example = readFileSync('.env.example', 'utf8');
  const keys = [...Object.keys(defaults), ...Object.keys(readBuildSettings({}).native)];
  expect(keys.filter((key) => !example.includes(`\n${key}=`))).toEqual([]);
});
