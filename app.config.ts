import type { ExpoConfig } from 'expo/config';
import { readBuildSettings } from './config/buildSettings';
import { version } from './package.json';

const { given, native } = readBuildSettings();

const IOS_DEPLOYMENT_TARGET = '16.4';

// The paths that deepLinkTarget.ts knows. Any other page of the domain must open in the browser.
// Keep them in one filter: before Android 12, one with suffixes alone would claim every path.
const LINK_PATHS = [
  { pathPrefix: '/settings/funds-transfer' },
  { pathPrefix: '/app/investor_dashboard/portfolio/repayments' },
  { pathPrefix: '/continue-registration/' },
  { pathSuffix: 'add-investor-bank-account' },
  { pathSuffix: 'recent-investments' },
];

const intercomOptions = given.INTERCOM_APP_ID
  ? {
      appId: given.INTERCOM_APP_ID,
      iosApiKey: native.INTERCOM_IOS_API_KEY,
      androidApiKey: native.INTERCOM_ANDROID_API_KEY,
    }
  : { useManualInit: true };

const config: ExpoConfig = {
  name: 'Alderquay',
  slug: 'alderquay',
  scheme: 'alderquay',
  version,
  orientation: 'portrait',
  icon: './src/assets/app-icon/icon.png',
  ios: {
    bundleIdentifier: native.APP_IDENTIFIER,
    appleTeamId: native.APPLE_TEAM_ID || undefined,
    buildNumber: native.IOS_BUILD_NUMBER,
    googleServicesFile: native.GOOGLE_SERVICES_PLIST,
    associatedDomains: [`applinks:${native.APP_LINK_DOMAIN}`],
    // The app follows a push's link itself, and OneSignal would open it in Safari as well.
    infoPlist: { OneSignal_suppress_launch_urls: true },
  },
  android: {
    package: native.APP_IDENTIFIER,
    versionCode: Number(native.ANDROID_VERSION_CODE),
    googleServicesFile: native.GOOGLE_SERVICES_JSON,
    adaptiveIcon: {
      foregroundImage: './src/assets/app-icon/adaptive-icon.png',
      monochromeImage: './src/assets/app-icon/monochrome-icon.png',
      backgroundColor: '#042341',
    },
    blockedPermissions: [
      // Intercom's SDK asks for all photos, which Google Play allows only to apps about photos.
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: LINK_PATHS.map((path) => ({
          scheme: 'https',
          host: native.APP_LINK_DOMAIN,
          ...path,
        })),
      },
    ],
  },
  web: { output: 'single', favicon: './src/assets/app-icon/favicon.png' },
  experiments: { reactCompiler: true },
  extra: { settings: given },
  plugins: [
    [
      'onesignal-expo-plugin',
      {
        // Xcode itself writes "production" when it signs for distribution.
        mode: 'development',
        iPhoneDeploymentTarget: IOS_DEPLOYMENT_TARGET,
        disableLocation: true,
        smallIcons: ['./src/assets/app-icon/notification-icon.png'],
        smallIconAccentColor: '#042341',
      },
    ],
    [
      'expo-build-properties',
      {
        android: {
          // Plaid needs Android 7.1.
          minSdkVersion: 25,
          // AppsFlyer asks for these rules.
          extraProguardRules: `
            -keep class com.appsflyer.** { *; }
            -keep class com.android.installreferrer.** { *; }
          `,
        },
        // reCAPTCHA Enterprise links only as a static framework.
        ios: { useFrameworks: 'static', deploymentTarget: IOS_DEPLOYMENT_TARGET },
      },
    ],
    './config/withManifest.js',
    './config/withSendOnce.js',
    '@react-native-firebase/app',
    './config/withFirebaseConfigure.js',
    '@react-native-firebase/analytics',
    'react-native-appsflyer',
    ['@intercom/intercom-react-native', intercomOptions],
    'expo-font',
    [
      'expo-splash-screen',
      { image: './src/assets/app-icon/splash.png', imageWidth: 180, backgroundColor: '#FFFFFF' },
    ],
    // Manifest edits run last to first, so this one sees what the secure store has written.
    './config/withBackupRules.js',
    ['expo-secure-store', { faceIDPermission: 'Alderquay uses Face ID to log you in.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Alderquay needs a photo of your document to verify your identity.',
        cameraPermission: 'Alderquay uses the camera to photograph your identity document.',
        // For Intercom on iOS. This plugin owns the text, and `false` would delete it.
        microphonePermission: 'Alderquay uses the microphone for voice messages to support.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us which of our campaigns brought you to Alderquay.' },
    ],
  ],
};

export default config;
