import { generateKeyPairSync } from 'node:crypto';
import { NativeModules, Platform } from 'react-native';

/** Every call that reached a vendor's native module, as "Module.method" with its arguments. */
export const nativeCalls: { name: string; args: unknown[] }[] = [];

export const callsTo = (name: string) =>
  nativeCalls.filter((call) => call.name === name).map(({ args }) => args);

export const { publicKey: biometricKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });

/** A method that is not given answers with null, and an event gives a subscription. */
function defaultMember(name: string) {
  return /^on[A-Z]/.test(name) ? () => ({ remove() {} }) : async () => null;
}

function fake(moduleName: string, members: Record<string, unknown> = {}) {
  const given = { getConstants: () => ({}), then: undefined, ...members };

  NativeModules[moduleName] = new Proxy<Record<string, unknown>>(given, {
    get(_, name) {
      if (typeof name === 'symbol') return undefined;
      const member: unknown = name in given ? Reflect.get(given, name) : defaultMember(name);
      if (typeof member !== 'function') return member;

      return (...args: unknown[]): unknown => {
        nativeCalls.push({ name: `${moduleName}.${name}`, args });
        return Reflect.apply(member, undefined, args);
      };
    },
  });
}

/** Firebase copies a module's methods by listing them, so each one that it calls must be named. */
const named = (...methods: string[]) =>
  Object.fromEntries(methods.map((method) => [method, defaultMember(method)]));

let tokenCount = 0;

fake('RecaptchaEnterpriseReactNative', {
  // The form that the local backend accepts.
  execute: async (action: string) => `stand-in-${action}-phone-${++tokenCount}`,
});
fake('RollbarReactNative', { deviceAttributes: () => '{}' });
fake('OneSignal', {
  hasNotificationPermission: async () => true,
  permissionNative: async () => 2,
  getOptedIn: async () => true,
});
fake('ReactNativeBiometrics', {
  isSensorAvailable: async () => ({ available: true, biometryType: 'FaceID' }),
  getKeyAttributes: async () => ({ exists: false }),
  createKeys: async () => ({
    publicKey: biometricKey
      .export({ format: 'der', type: Platform.OS === 'ios' ? 'pkcs1' : 'spki' })
      .toString('base64'),
  }),
});
fake('RNFBAppModule', {
  NATIVE_FIREBASE_APPS: [
    { appConfig: { name: '[DEFAULT]' }, options: { databaseURL: 'https://database.example.com' } },
  ],
  FIREBASE_RAW_JSON: '{}',
  ...named('addListener', 'eventsAddListener', 'eventsNotifyReady', 'eventsRemoveListener'),
});
fake('RNFBAnalyticsModule', named('logEvent'));
fake('RNFBDatabaseQueryModule', named('on', 'off'));

for (const moduleName of [
  'DdFlags',
  'DdLogs',
  'DdRum',
  'DdSdk',
  'DdSessionReplay',
  'DdTrace',
  'IntercomEventEmitter',
  'IntercomModule',
  'PCAppsFlyer',
  'RNAppsFlyer',
  'RNFBDatabaseModule',
  'RNFBDatabaseOnDisconnectModule',
  'RNFBDatabaseReferenceModule',
  'RNFBDatabaseTransactionModule',
]) {
  fake(moduleName);
}

jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '100',
  getIosIdForVendorAsync: async () => 'phone',
  getAndroidId: () => 'phone',
}));
