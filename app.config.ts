import type { ExpoConfig } from 'expo/config';
import { readBuildSettings } from './config/buildSettings';
import { version } from './package.json';

const { kind, given, native } = readBuildSettings();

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
    buildNumber: native.IOS_BUILD_NUMBER,
    googleServicesFile: native.GOOGLE_SERVICES_PLIST,
    associatedDomains: [`applinks:${native.APP_LINK_DOMAIN}`],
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
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: { scheme: 'https', host: native.APP_LINK_DOMAIN },
      },
    ],
  },
  web: { output: 'single', favicon: './src/assets/app-icon/favicon.png' },
  experiments: { reactCompiler: true },
  extra: { settings: given },
  plugins: [
    ['onesignal-expo-plugin', { mode: kind === 'local' ? 'development' : 'production' }],
    // reCAPTCHA Enterprise links only as a static framework.
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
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
    ['expo-secure-store', { faceIDPermission: 'Alderquay uses Face ID to log you in.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Alderquay needs a photo of your document to verify your identity.',
        cameraPermission: 'Alderquay uses the camera to photograph your identity document.',
        microphonePermission: false,
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us which of our campaigns brought you to Alderquay.' },
    ],
  ],
};

export default config;
