import type { ScreenRegistry } from './ScreenRegistry';

export const identityScreens = {} satisfies ScreenRegistry;
