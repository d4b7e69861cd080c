import { join } from 'node:path';
import { test as base } from '@playwright/test';
import type { Sandbox, ScenarioName } from '../sandbox';
import { startTestSandbox } from '../sandbox/server/testing';
import { findWrongFlags } from '../src/core/config/feature-flags';
import type { BuildValues } from '../src/platform/build-config/types';

export { expect } from '@playwright/test';

/**
 * Starts a separate simulated betting server for each test. The server's clock stands still unless the test advances
 * it.
 */
export const test = base.extend<{
  sandbox: Sandbox;
  scenario: ScenarioName;
  flags: string;
  build: BuildValues;
}>({
  scenario: ['quiet', { option: true }],
  /** The feature flags that differ from their defaults, such as "CASHOUT,PROFILE_MAIN=off". */
  flags: ['', { option: true }],
  /** Settings of the app that differ from their defaults, such as the addresses of servers. */
  build: [{}, { option: true }],
  sandbox: async ({ scenario, flags, build }, use) => {
    const wrong = findWrongFlags(flags);
    if (wrong) throw new Error(wrong);
    const sandbox = await startTestSandbox({
      appFolder: join(__dirname, '../dist/web-for-sandbox'),
      scenario,
      build: { ...build, FEATURE_FLAGS: flags },
    });
    await use(sandbox);
    await sandbox.stop();
  },
  context: async ({ context }, use) => {
    await use(context);
    // Ignore errors of requests that are still running when the test ends.
    for (const routed of [context, ...context.pages()]) await routed.unrouteAll({ behavior: 'ignoreErrors' });
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.address),
});
