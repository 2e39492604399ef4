/** The dashboard that the summary grid stands on. */
export const ScreenContext = {
  IndexDashboard: 'IndexDashboard',
  LroDashboard: 'LroDashboard',
  AccountDashboard: 'AccountDashboard',
} as const;
export type ScreenContext = keyof typeof ScreenContext;
