import type { ScreenRegistry } from './ScreenRegistry';

export const moneyMovementScreens = {} satisfies ScreenRegistry;
