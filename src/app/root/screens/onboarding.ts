import type { ScreenRegistry } from './ScreenRegistry';

export const onboardingScreens = {} satisfies ScreenRegistry;
