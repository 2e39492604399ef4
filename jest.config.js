const preset = require('jest-expo/jest-preset');

// West of UTC, a bare date that is read as an instant falls on the day before, and a test sees it.
process.env.TZ = 'America/Los_Angeles';

const [babel, babelOptions] = preset.transform['\\.[jt]sx?$'];
const caller = { ...babelOptions.caller, supportsReactCompiler: true };
// Jest runs CommonJS, so the `import()` behind each lazy screen has to become a `require`.
const transformer = [babel, { ...babelOptions, caller, plugins: ['dynamic-import-node'] }];

const shippedAsModules = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  '@gorhom',
  'lucide-react-native',
  'd3-',
  'internmap',
  'color',
  '@native-html',
  'stringify-entities',
  'character-entities',
];

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/local-backend', '<rootDir>/config'],
  resolver: '<rootDir>/config/jestResolver.js',
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  passWithNoTests: false,
  // The first test of a file also loads every screen that it visits.
  testTimeout: 60_000,
  workerIdleMemoryLimit: '1500MB',
  // A worker with nothing left to run still needs seconds to give that much memory back.
  workerGracefulExitTimeout: 15_000,
  transform: { '\\.[jt]sx?$': transformer, '\\.mjs$': transformer },
  transformIgnorePatterns: [
    `/node_modules/(?!(${shippedAsModules.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
