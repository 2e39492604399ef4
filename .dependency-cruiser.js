const FEATURES =
  'sign-in|identity|bank-accounts|money-movement|investing|profile|onboarding|dashboard';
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
const layer = (name, above) =>
  forbid(
    `${name.replace(/\W+/g, '-')}-imports-only-lower-layers`,
    { path: `^src/app/(${name})/`, pathNot: TESTS },
    { path: `^src/app/(${above})/` },
  );

module.exports = {
  forbidden: [
    forbid('no-cycle', {}, { circular: true }),
    // SEON's SDK is an optional install.
    forbid('no-unresolved', {}, { couldNotResolve: true, pathNot: '^@seontechnologies' }),

    forbid(
      'features-do-not-import-root',
      { path: `^src/app/(${FEATURES})/`, pathNot: TESTS },
      { path: '^src/app/root/' },
    ),
    layer('frame', `root|${FEATURES}`),
    layer('ui', `root|${FEATURES}|frame|api`),
    layer('api', `root|${FEATURES}|frame|ui`),
    layer('vocabulary', `root|${FEATURES}|frame|ui|api`),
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
