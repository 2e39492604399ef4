import { registerRootComponent } from 'expo';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { App } from '@/app/root/App';
import { startAttribution } from '@/app/root/services/startAttribution';

// The bottom sheet passes dependency arrays, and Reanimated warns about each of them.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

startAttribution();
registerRootComponent(App);
