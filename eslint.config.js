const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const heavyBarrels = [
  { name: 'lucide-react-native', allowTypeImports: true, message: 'Import icons one by one.' },
  { name: 'date-fns', message: 'Import its functions one by one.' },
];
const deviceModules = {
  name: 'react-native',
  importNames: ['AppState', 'BackHandler', 'Linking', 'Platform', 'Share'],
  message: 'Go through src/platform.',
};
const USE_SHARED_CONTROLS = 'Use Pressable, Touchable or CustomText, which ignore a double tap.';
const rawPressables = {
  group: [
    'react-native',
    'react-native-gesture-handler',
    '@gorhom/bottom-sheet',
    '@react-navigation/*',
  ],
  importNamePattern: '(Pressable|Button|Switch|Backdrop|^Link|TapGesture)$|^Touchable',
  message: USE_SHARED_CONTROLS,
};
const rawPressHandler = {
  selector:
    'JSXOpeningElement:matches([name.name=/^(Text|Svg|G|Path|Rect|Circle)$/], [name.object.name="Animated"]) > JSXAttribute[name.name="onPress"]',
  message: USE_SHARED_CONTROLS,
};
const missingOnPhones = [
  { property: 'toSorted' },
  { object: 'Array', property: 'fromAsync' },
  { object: 'RegExp', property: 'escape' },
  { object: 'Intl', allowProperties: ['Collator', 'DateTimeFormat', 'NumberFormat'] },
].map((restriction) => ({
  ...restriction,
  message: "The phones' engine lacks it, though the type check, Jest and the browser do not mind.",
}));

module.exports = defineConfig([
  { ignores: ['dist', 'android', 'ios', '.expo', '**/generated'] },
  expo,
  {
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    // The type checker and dependency-cruiser already resolve every import, and much faster.
    rules: {
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'never',
        },
      ],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/ban-ts-comment': 'error',
      '@typescript-eslint/no-deprecated': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      // An enumeration is a constant and a type of one name; the type checker catches real clashes.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-unsafe-call': 'error',
    },
  },
  {
    files: ['src/app/**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [...heavyBarrels, deviceModules], patterns: [rawPressables] },
      ],
      'no-restricted-syntax': ['error', rawPressHandler],
    },
  },
  {
    files: ['index.ts', 'src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}', 'src/testing/**'],
    rules: { 'no-restricted-properties': ['error', ...missingOnPhones] },
  },
  {
    files: ['*.js', 'config/*.js', 'bench/floor/*.js'],
    languageOptions: { globals: { __dirname: 'readonly', expect: 'readonly', test: 'readonly' } },
  },
  // Playwright's fixtures call a function named `use`, which is not React's.
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' } },
]);
