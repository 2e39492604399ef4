import { defineConfig } from '@playwright/test';

/** The address of a running dev server, to try a journey without exporting the app first. */
const devServer = process.env.APP_URL;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  timeout: devServer ? 180_000 : 90_000,
  expect: { timeout: devServer ? 30_000 : 15_000 },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: devServer ? 30_000 : 15_000,
    screenshot: 'only-on-failure',
  },
});
