import type { ScreenRegistry } from './ScreenRegistry';

export const profileScreens = {} satisfies ScreenRegistry;
