import Constants from 'expo-constants';
import type { Settings } from './types';

/** The settings that the environment held when the app was built; app.config.ts collects them. */
export const givenSettings: Partial<Settings> = Constants.expoConfig?.extra?.settings ?? {};
