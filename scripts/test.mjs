import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureInstalled, ensureNodeForChecks } from './lib/install.mjs';
import { runTool } from './lib/shell.mjs';

ensureNodeForChecks();
await ensureInstalled();
const { ensureBrowser } = await import('./lib/browser.mjs');
const { buildWeb } = await import('./lib/build-web.mjs');
const { runChecks } = await import('./lib/checks.mjs');

const reports = mkdtempSync(join(tmpdir(), 'reports-'));

const readReport = (name) => JSON.parse(readFileSync(join(reports, name), 'utf8'));

/**
 * Prints the result of a test run. A run that fails without a failed test, for example because a file didn't load,
 * counts as one failure.
 */
const count = (name, ok, passed, failed) => {
  console.log(`${ok ? '✓' : '✗'} ${name}: ${passed} passed, ${failed} failed`);
  return { passed, failed: ok ? 0 : Math.max(failed, 1) };
};

async function runUnitTests() {
  const file = join(reports, 'unit.json');
  const { ok, output } = await runTool('jest/bin/jest.js', ['--json', `--outputFile=${file}`, '--silent'], {
    // Some containers set NODE_ENV to `production`, with which the tests can't run.
    env: { NODE_ENV: 'test' },
  });
  if (!ok) console.log(output);
  try {
    const { numPassedTests, numFailedTests } = readReport('unit.json');
    return count('unit tests', ok, numPassedTests, numFailedTests);
  } catch {
    return count('unit tests', false, 0, 1);
  }
}

async function runJourneys() {
  const browser = await ensureBrowser();
  if (!browser) {
    console.log(
      'No browser for the journeys: install Chromium or Chrome, or set CHROME_PATH to one. On Debian and Ubuntu, this may be enough: npx playwright install-deps chromium',
    );
    return count('journeys', false, 0, 1);
  }
  await buildWeb();
  const { ok, output } = await runTool('@playwright/test/cli.js', ['test', '--reporter=line,json'], {
    env: { CHROME_PATH: browser, PLAYWRIGHT_JSON_OUTPUT_NAME: join(reports, 'journeys.json') },
  });
  if (!ok) console.log(output);
  try {
    const { expected, unexpected, flaky } = readReport('journeys.json').stats;
    if (ok && flaky) console.log(`${output}\nPassed at the second try only: ${flaky}`);
    return count('journeys', ok, expected + flaky, unexpected);
  } catch {
    return count('journeys', false, 0, 1);
  }
}

const checks = await runChecks();
const unitTests = await runUnitTests();
const journeys = await runJourneys();
rmSync(reports, { recursive: true });

const results = [checks, unitTests, journeys];
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') ? 1 : 0;
