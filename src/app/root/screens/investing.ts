import type { ScreenRegistry } from './ScreenRegistry';

export const investingScreens = {} satisfies ScreenRegistry;
