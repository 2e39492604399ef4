// Boots the app as a phone would: no stand-in, and the SDKs' own JavaScript over fake native modules.
const path = require('node:path');
const base = require('../jest.config');

const SDKS_SHIPPED_AS_MODULES =
  '@datadog|@google-cloud|@intercom|@launchdarkly|@sbaiahmed1|rollbar';
const [modulesPattern, ...otherPatterns] = base.transformIgnorePatterns;
const [babel, babelOptions] = base.transform['\\.[jt]sx?$'];

function projectFor(platform) {
  const transformer = [babel, { ...babelOptions, caller: { ...babelOptions.caller, platform } }];
  return {
    preset: `jest-expo/${platform}`,
    rootDir: path.join(__dirname, '..'),
    roots: ['<rootDir>/src'],
    testMatch: ['**/*.boot.ts'],
    resolver: 'react-native-reanimated/jest/resolver',
    moduleNameMapper: {
      // Metro takes this file's twin for the platform, where Jest would take the browser's.
      '^@react-native-firebase/app/.*/nativeModule$': `$0.${platform}`,
    },
    setupFilesAfterEnv: base.setupFilesAfterEnv,
    transform: { '\\.[jt]sx?$': transformer, '\\.mjs$': transformer },
    transformIgnorePatterns: [
      modulesPattern.replace('(?!(', `(?!(${SDKS_SHIPPED_AS_MODULES}|`),
      ...otherPatterns,
    ],
  };
}

module.exports = {
  projects: ['ios', 'android'].map(projectFor),
  testTimeout: 180_000,
  workerGracefulExitTimeout: base.workerGracefulExitTimeout,
};
