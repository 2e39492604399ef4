import '@testing-library/react-native/dont-cleanup-after-each';
import 'react-native-gesture-handler/jestSetup';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { cleanup, configure } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { configureReanimatedLogger, ReanimatedLogLevel, setUpTests } from 'react-native-reanimated';
import { standIns } from '@/platform/stand-ins/handle';

const mockKeychain = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockKeychain.set(key, value),
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));

// Reanimated walks the plain objects that a worklet captures, and one of the bottom sheet's
// worklets captures all of react-native.
Object.setPrototypeOf(jest.requireActual('react-native'), {});

setUpTests();
configureReanimatedLogger({ level: ReanimatedLogLevel.error });
configure({ asyncUtilTimeout: 15_000 });

beforeEach(async () => {
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  standIns.reset();
  mockKeychain.clear();
  await AsyncStorage.clear();
});

// The library's own clean-up first lets the event loop turn, outside `act`, with the app still running.
afterEach(cleanup);

// On a phone, timers end with the app. Here the deadline of a request that a test never answers would
// keep the worker alive. Not spies, which Testing Library would take for fake timers.
const timers: WeakRef<NodeJS.Timeout>[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name];
  Reflect.set(globalThis, name, (...args: unknown[]) => {
    const timer: NodeJS.Timeout = Reflect.apply(start, undefined, args);
    timers.push(new WeakRef(timer));
    return timer;
  });
}
afterAll(() => timers.forEach((timer) => clearTimeout(timer.deref())));
