import { join } from 'node:path';
import { test as base } from '@playwright/test';
import { manualClock, type Sandbox, startSandbox } from '../sandbox';

export { expect } from '@playwright/test';

const SATURDAY_AFTERNOON = Date.parse('2026-05-16T14:00:00Z');

/** Each test gets a sandbox of its own, in which nothing moves unless the test moves it. */
export const test = base.extend<{ sandbox: Sandbox }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from the pattern what a fixture needs.
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({
      port: 0,
      seed: 1,
      scenario: 'quiet',
      clock: manualClock(SATURDAY_AFTERNOON),
      appFolder: join(__dirname, '../dist/web'),
    });
    await use(sandbox);
    await sandbox.stop();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.address),
});
