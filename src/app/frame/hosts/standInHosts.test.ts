import { Host } from '@/app/vocabulary';
import { LOCAL_GRAPHQL_URL } from '@/platform/stand-ins/localBackend';
import { apiHost } from './apiHost';

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: {
        API_HOST_PRODUCTION: 'https://production.example.com',
        API_HOST_STAGING: 'https://staging.example.com',
        API_HOST_LOCAL: 'https://local.example.com',
        API_HOST_AWS: 'https://pr-name.example.com',
        TEST_PR_ENV: 'pr-7',
        USE_TEST_PR_ENV: 'true',
        TEST_PR_DOMAIN: 'example.com',
      },
    },
  },
}));

test.each(Object.values(Host))('on the stand-ins, the %s host is no real backend', (host) => {
  expect([LOCAL_GRAPHQL_URL, null]).toContain(apiHost(host, 'pr-7'));
});
