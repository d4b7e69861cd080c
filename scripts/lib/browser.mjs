import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync, realpathSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { run, runTool } from './shell.mjs';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  `${process.env.PROGRAMFILES}/Google/Chrome/Application/chrome.exe`,
];

function isExecutable(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/**
 * Returns whether a browser was installed with Snap, a package manager for Linux. The browser's command is then a link
 * to the program `snap`, or a short script that contains a path such as `/snap/bin/chromium`.
 */
function isSnap(path) {
  const file = realpathSync(path);
  return (
    /\/snap\b/.test(file) || (statSync(file).size < 10_000 && readFileSync(file, 'utf8').includes('/snap/'))
  );
}

/**
 * Returns whether a browser can start. The browser that Playwright downloads can't start if Linux lacks some libraries.
 * On Windows, returns true for all browsers, because `--version` would open a window there.
 */
function canStart(path) {
  if (process.platform === 'win32') return true;
  return (
    spawnSync(path, ['--version'], { stdio: 'ignore', timeout: 30_000, killSignal: 'SIGKILL' }).status === 0
  );
}

/**
 * Returns the path of the Chrome or Chromium for end-to-end tests and benchmarks, or undefined if none is installed.
 * Ignores browsers that were installed with Snap, because they can't read the temporary folder, where tests and
 * benchmarks keep the browser's profile and downloads.
 */
export function findBrowser() {
  const chosen = process.env.CHROME_PATH;
  if (chosen) return isExecutable(chosen) ? chosen : undefined;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = COMMANDS.flatMap((command) => folders.map((folder) => join(folder, command)));
  return [...onPath, ...APPLICATIONS, chromium.executablePath()].find(
    (path) => isExecutable(path) && !isSnap(path) && canStart(path),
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
