import type { ScreenRegistry } from './ScreenRegistry';

export const dashboardScreens = {} satisfies ScreenRegistry;
