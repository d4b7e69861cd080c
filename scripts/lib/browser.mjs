import { accessSync, constants, existsSync, readFileSync, realpathSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { run, runTool } from './shell.mjs';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];
const APPLICATIONS = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'];

function isExecutable(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/**
 * A browser that is installed as a Snap can't read the temporary folder, where tests and benchmarks keep its profile and
 * downloads. Its command is a link to `snap` or a small script that starts it.
 */
function isSnap(path) {
  const file = realpathSync(path);
  return (
    /\/snap\b/.test(file) || (statSync(file).size < 10_000 && readFileSync(file, 'utf8').includes('/snap/'))
  );
}

/**
 * Returns the path of the Chrome or Chromium for end-to-end tests and benchmarks, or undefined if none is installed.
 * Ignores Snap packages, because they can't read the temporary folder.
 */
export function findBrowser() {
  const chosen = process.env.CHROME_PATH;
  if (chosen) return isExecutable(chosen) ? chosen : undefined;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = COMMANDS.flatMap((command) => folders.map((folder) => join(folder, command)));
  return [...onPath, ...APPLICATIONS, chromium.executablePath()].find(
    (path) => isExecutable(path) && !isSnap(path),
  );
}

async function installFromDebian() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium'], {
    env: { DEBIAN_FRONTEND: 'noninteractive' },
  });
}

/** Finds a browser or installs one. Returns undefined if neither works. */
export async function ensureBrowser() {
  const found = findBrowser();
  if (found || process.env.CHROME_PATH) return found;
  console.log('Installing a browser for the journeys…');
  await runTool('@playwright/test/cli.js', ['install', 'chromium']);
  if (!findBrowser()) await installFromDebian();
  return findBrowser();
}
