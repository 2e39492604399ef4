import type { ScreenRegistry } from './ScreenRegistry';

export const bankAccountsScreens = {} satisfies ScreenRegistry;
