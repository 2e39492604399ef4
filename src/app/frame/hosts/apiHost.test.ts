import { Host } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { apiHost, apiToken } from './apiHost';

const settings = {
  API_HOST_PRODUCTION: 'https://production',
  API_TOKEN_PRODUCTION: 'production-token',
  API_HOST_STAGING: 'https://staging',
  API_TOKEN_STAGING: '',
  API_HOST_AWS: 'https://pr-name.test/pr-name',
  API_TOKEN_AWS: 'token-pr-name',
  TEST_PR_DOMAIN: 'tests.example.com',
  TEST_PR_API_TOKEN: 'pinned-token',
};

test.each([
  [null, null, 'https://production', 'production-token'],
  [Host.Staging, 'ignored', 'https://staging', null],
  [Host.Custom, 'pr-12', 'https://pr-12.test/pr-name', 'token-pr-12'],
  [Host.Custom, null, 'https://.test/pr-name', 'token-'],
  [Host.Custom, 'evil.example/#', null, null],
])('host %s named %s', (host, name, url, token) => {
  standIns.set({ settings });
  expect([apiHost(host, name), apiToken(host, name)]).toEqual([url, token]);
});

test.each([
  ['pr-7', 'true', 'https://api.pr-7.tests.example.com/graphql_api/v1', 'pinned-token'],
  ['pr-7', 'false', 'https://production', 'production-token'],
  ['pr-7', 'not json', 'https://production', 'production-token'],
  ['', 'true', 'https://production', 'production-token'],
])('pinning to "%s" with the switch at %s', (TEST_PR_ENV, USE_TEST_PR_ENV, url, token) => {
  standIns.set({ settings: { ...settings, TEST_PR_ENV, USE_TEST_PR_ENV } });
  expect([apiHost(Host.Production), apiToken(Host.Production)]).toEqual([url, token]);
});
