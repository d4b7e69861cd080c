import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/lib/browser.mjs';

const browser = findBrowser();
// Each worker loads this file again. Tell the workers which browser was found, so that they don't search again.
if (browser) process.env.CHROME_PATH = browser;

export default defineConfig({
  globalSetup: './scripts/lib/build-for-journeys.mjs',
  testDir: 'journeys',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // These timeouts are long, so that tests don't fail on a busy machine. They only end tests that hang.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  retries: process.env.CI ? 1 : 0,
  use: {
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    trace: 'retain-on-failure',
    launchOptions: { executablePath: browser },
  },
});
