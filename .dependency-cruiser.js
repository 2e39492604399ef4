/** The folders of src/app, lowest first: each may import only those before it. */
const LAYERS = [
  'vocabulary',
  'api',
  'ui',
  'frame',
  'sign-in',
  'identity',
  'bank-accounts',
  'money-movement',
  'investing',
  'profile',
  'onboarding',
  'dashboard',
  'root',
];
const TESTS = '\\.test\\.tsx?$|^src/testing/';
const VENDORS_AND_DEVICE = [
  '@datadog/',
  '@google-cloud/',
  '@intercom/',
  '@launchdarkly/',
  '@react-native-async-storage/',
  '@react-native-firebase/',
  '@sbaiahmed1/',
  'expo-(?!font|status-bar)',
  'react-native-(appsflyer|onesignal|plaid)',
  'rollbar',
].join('|');

const forbid = (name, from, to) => ({ name, severity: 'error', from, to });
const layerRules = LAYERS.slice(0, -1).map((name, index) =>
  forbid(
    `${name}-imports-only-lower-layers`,
    { path: `^src/app/${name}/`, pathNot: TESTS },
    { path: `^src/app/(${LAYERS.slice(index + 1).join('|')})/` },
  ),
);

module.exports = {
  forbidden: [
    forbid('no-cycle', {}, { circular: true }),
    // SEON's SDK is an optional install.
    forbid('no-unresolved', {}, { couldNotResolve: true, pathNot: '^@seontechnologies' }),

    ...layerRules,
    forbid(
      'ui-does-not-import-api',
      { path: '^src/app/ui/', pathNot: TESTS },
      { path: '^src/app/api/' },
    ),
    forbid('platform-does-not-import-app', { path: '^src/platform/' }, { path: '^src/app/' }),

    forbid(
      'vendors-only-in-platform',
      { path: '^src/app/' },
      { path: `^node_modules/(${VENDORS_AND_DEVICE})` },
    ),
    // Documents are complete texts, so the app needs no GraphQL library.
    forbid('no-graphql-in-the-app', { path: '^src/' }, { path: '^node_modules/graphql/' }),
    forbid(
      'no-test-tooling-in-the-app',
      { path: '^src/', pathNot: TESTS },
      { path: '^(local-backend|e2e|src/testing)/' },
    ),
    forbid(
      'stand-ins-only-through-their-twins',
      { path: '^src/', pathNot: `${TESTS}|\\.stand-in\\.|^src/platform/stand-ins/` },
      { path: '\\.stand-in\\.|^src/platform/stand-ins/(handle|localBackend|dialogs/askInDialog)' },
    ),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default', 'types'],
      mainFields: ['react-native', 'module', 'main', 'types', 'typings'],
    },
  },
};
