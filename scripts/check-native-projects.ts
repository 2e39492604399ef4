// Generates the Android and iOS projects in a throw-away copy, so that no checkout is touched, and
// holds them and the patched packages against what docs/workarounds.md says that they need.
import { execSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const INPUTS = ['app.config.ts', 'package.json', 'config', 'src/platform/settings', 'src/assets'];
const SETTINGS = {
  BUILD_KIND: 'adhoc',
  STAND_INS: '',
  APP_IDENTIFIER: 'com.example.check',
  APPLE_TEAM_ID: 'TEAM123456',
};

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const KOTLIN = 'android/app/src/main/java/com/example/check';
const INFO_PLIST = 'ios/Alderquay/Info.plist';
const XCODE_PROJECT = 'ios/Alderquay.xcodeproj/project.pbxproj';
const RECAPTCHA = 'node_modules/@google-cloud/recaptcha-enterprise-react-native';
const DATADOG = 'node_modules/@datadog/mobile-react-native';

interface Rule {
  that: string;
  file: string;
  has?: RegExp[];
  lacks?: RegExp[];
}

const RULES: Rule[] = [
  {
    that: 'Android has the API level that Plaid needs',
    file: 'android/gradle.properties',
    has: [/^android\.minSdkVersion=25$/m],
  },
  {
    that: "the secure store's backup rules win the manifest merge",
    file: MANIFEST,
    has: [
      /android:fullBackupContent="@xml\/secure_store_/,
      /android:dataExtractionRules="@xml\/secure_store_/,
      /<application [^>]*tools:replace="[^"]*android:fullBackupContent,android:dataExtractionRules/,
    ],
  },
  {
    that: "reCAPTCHA's Kotlin is compiled, without desugaring",
    file: `${RECAPTCHA}/android/build.gradle`,
    has: [/^apply plugin: "kotlin-android"/m],
    lacks: [/coreLibraryDesugaring/],
  },
  {
    that: 'Datadog takes the activity from its context',
    file: `${DATADOG}/android/src/newarch/kotlin/com/datadog/reactnative/DdSdk.kt`,
    lacks: [/= currentActivity$/m],
  },
  {
    that: 'AppsFlyer has its BuildConfig',
    file: 'node_modules/react-native-appsflyer/android/build.gradle',
    has: [/buildFeatures \{\s*buildConfig (= )?true/],
  },
  {
    that: 'SendOnce is installed before React Native loads',
    file: `${KOTLIN}/MainApplication.kt`,
    has: [/SendOnce\.install\(this\)\s+loadReactNative\(this\)/],
  },
  {
    that: "SendOnce is in the app's package",
    file: `${KOTLIN}/SendOnce.kt`,
    has: [/^package com\.example\.check$/m, /isOneShot\(\) = true/],
  },
  {
    that: "Expo's fetch uses the client that SendOnce makes",
    file: 'node_modules/expo/android/src/main/java/expo/modules/fetch/ExpoFetchModule.kt',
    has: [/OkHttpClientProvider\.createClient\(/],
  },
  {
    that: 'Android claims only the links that the app follows',
    file: MANIFEST,
    has: [/android:pathPrefix="\/settings\/funds-transfer"/, /android:pathSuffix=/],
    lacks: [/android:host="[^"]*"\/>/, /android:pathPrefix="\/(settings\/?|documents[^"]*)?"/],
  },
  {
    that: 'expo-notifications does not show pushes a second time',
    file: `${KOTLIN}/IntercomFirebaseMessagingService.kt`,
    lacks: [/expo\.modules\.notifications/],
  },
  {
    that: 'Android asks neither to draw over other apps nor to record',
    file: MANIFEST,
    has: [/SYSTEM_ALERT_WINDOW" tools:node="remove"/, /RECORD_AUDIO" tools:node="remove"/],
    lacks: [/(SYSTEM_ALERT_WINDOW|RECORD_AUDIO)"\/>/],
  },
  {
    that: "Android leaves out OneSignal's location module",
    file: 'android/gradle.properties',
    has: [/^onesignal\.disableLocation=true$/m],
  },
  {
    that: "iOS leaves out OneSignal's location module",
    file: 'ios/Podfile',
    has: [/ENV\['ONESIGNAL_DISABLE_LOCATION'\] = 'true'/],
    lacks: [/pod 'OneSignalXCFramework'/],
  },
  {
    that: 'iOS starts Firebase',
    file: 'ios/Alderquay/AppDelegate.swift',
    has: [/FirebaseApp\.configure\(\)/],
  },
  {
    that: "session replay imports React's headers by their public paths",
    file: `${DATADOG}-session-replay/ios/Sources/RCTFabricWrapper.mm`,
    lacks: [/#import "(RCTParagraphComponentView|RCTConversions|ParagraphProps)\.h"/],
  },
  {
    that: "Rollbar's notifier is one that current Xcode compiles",
    file: 'node_modules/rollbar-react-native/RollbarReactNative.podspec',
    has: [/'RollbarNotifier', '3\.4\.\d+'/],
  },
  {
    that: "OneSignal's extension has the app's deployment target and team",
    file: XCODE_PROJECT,
    has: [/DEVELOPMENT_TEAM = "?TEAM123456/],
    lacks: [/IPHONEOS_DEPLOYMENT_TARGET = (?!"?16\.4)/, /DEVELOPMENT_TEAM = (?!"?TEAM123456)/],
  },
  {
    that: 'OneSignal writes no team where none is set',
    file: 'node_modules/onesignal-expo-plugin/dist/index.js',
    has: [/if \(devTeam\) buildSettingsObj\.DEVELOPMENT_TEAM/],
  },
  {
    that: 'large Android screens keep to portrait as well',
    file: MANIFEST,
    has: [/RESTRICTED_RESIZABILITY" android:value="true"/],
  },
  {
    that: 'a keyboard that is connected does not start the app afresh',
    file: MANIFEST,
    has: [/configChanges="[^"]*\bnavigation\b/],
  },
  {
    that: 'Android does not mirror the app for Arabic or Hebrew',
    file: MANIFEST,
    has: [/android:supportsRtl="false"/, /tools:replace="[^"]*android:supportsRtl/],
  },
  {
    that: "a push's link opens the app, and not the browser",
    file: MANIFEST,
    has: [/"com\.onesignal\.suppressLaunchURLs" android:value="true"/],
  },
  {
    that: "a push's link does not open Safari too",
    file: INFO_PLIST,
    has: [/<key>OneSignal_suppress_launch_urls<\/key>\s*<true\/>/],
  },
  {
    that: 'Intercom has its microphone text',
    file: INFO_PLIST,
    has: [/<key>NSMicrophoneUsageDescription<\/key>\s*<string>Alderquay /],
  },
];

const copy = mkdtempSync(path.join(tmpdir(), 'alderquay-native-'));

function faultsOf({ that, file, has = [], lacks = [] }: Rule) {
  const location = path.join(copy, file);
  if (!existsSync(location)) return [`Expected that ${that}, but there is no ${file}`];

  const text = readFileSync(location, 'utf8');
  return [
    ...has.filter((pattern) => !pattern.test(text)).map((pattern) => `lacks ${pattern}`),
    ...lacks.filter((pattern) => pattern.test(text)).map((pattern) => `has ${pattern}`),
  ].map((fault) => `Expected that ${that}, but ${file} ${fault}`);
}

try {
  for (const input of INPUTS) cpSync(input, path.join(copy, input), { recursive: true });
  cpSync('.env.example', path.join(copy, '.env'));
  symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
  execSync('expo prebuild --no-install', {
    cwd: copy,
    stdio: 'inherit',
    env: { ...process.env, ...SETTINGS, EXPO_OFFLINE: '1', CI: '1' },
  });

  // Expo generates no iOS project on Windows.
  const rules = RULES.filter(
    ({ file }) => process.platform !== 'win32' || !file.startsWith('ios/'),
  );
  const faults = rules.flatMap(faultsOf);
  if (faults.length > 0) throw new Error(`\n${faults.join('\n')}`);
  console.log(`The native projects keep all ${rules.length} rules.`);
} finally {
  rmSync(copy, { recursive: true, force: true });
}
