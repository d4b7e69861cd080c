import { join } from 'node:path';
import { test as base } from '@playwright/test';
import type { Sandbox, ScenarioName } from '../sandbox';
import { startTestSandbox } from '../sandbox/server/testing';

export { expect } from '@playwright/test';

/** Each test gets a sandbox of its own, in which nothing moves unless the test moves it. */
export const test = base.extend<{ sandbox: Sandbox; scenario: ScenarioName }>({
  scenario: ['quiet', { option: true }],
  sandbox: async ({ scenario }, use) => {
    const sandbox = await startTestSandbox({ appFolder: join(__dirname, '../dist/web'), scenario });
    await use(sandbox);
    await sandbox.stop();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.address),
});
