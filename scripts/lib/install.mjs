import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { giveUp, isRunning, root, run } from './shell.mjs';

const OLDEST_NODE = [20, 19];

/** npm writes this file last, so it is missing after an interrupted installation. */
const installedList = 'node_modules/.package-lock.json';

/**
 * The path of a file that contains the id of the process that installs npm packages. If the file still exists after
 * that process has ended, the installation was interrupted.
 */
const note = join(root, '.cache/installing');

/**
 * If another process is installing npm packages, wait for it, but no longer than this. After such a long time, its
 * process id probably belongs to another program.
 */
const INSTALL_TIMEOUT_MS = 300_000;

const packagesIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

function isInstalled() {
  if (!existsSync(join(root, installedList))) return false;
  const installed = packagesIn(installedList);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path || optional || (installed[path]?.version === version && existsSync(join(root, path))),
  );
}

/**
 * Waits until another process has installed the npm packages. Two installations at the same time would damage
 * `node_modules`.
 */
async function waitFor(pid) {
  const end = Date.now() + INSTALL_TIMEOUT_MS;
  if (isRunning(pid)) console.log('Waiting for another install…');
  while (isRunning(pid) && Date.now() < end) await pause(200);
}

/**
 * Ends the program if the tools of `npm run check` don't support this version of Node. `npm start` and `npm run build`
 * also work with Node 21, 23 and early versions of 22.
 */
export function ensureNodeForChecks() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major >= 24 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19)) return;
  // With an unsupported version of Node, npm leaves out a package that the checks need. Let the user delete
  // node_modules, so that the next command installs all packages again.
  giveUp(
    `The checks don't work with Node ${process.versions.node}: install 20.19+, 22.12+ or 24+, and delete node_modules.`,
  );
}

/** Installs packages if node_modules differs from package-lock.json, for example after `git pull`. */
export async function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
    giveUp(`Node ${process.versions.node} is too old: install ${OLDEST_NODE.join('.')} or newer.`);
  }
  const other = existsSync(note) && Number(readFileSync(note, 'utf8'));
  if (other && !isInstalled()) await waitFor(other);
  if (isInstalled()) return rmSync(note, { force: true });
  console.log('Installing packages…');
  // After an interrupted installation, packages may be incomplete. `npm install` wouldn't repair them, so run `npm ci`,
  // which is slower but installs all packages again.
  const isWhole = !other && existsSync(join(root, installedList));
  const command = isWhole ? ['install', '--no-save'] : ['ci'];
  // If NODE_ENV is `production`, as in some containers, npm would leave out the packages that build the app.
  command.push('--include=dev');
  mkdirSync(dirname(note), { recursive: true });
  const { ok, output } = await run('npm', [...command, '--no-audit', '--no-fund', '--loglevel=error'], {
    // If this script is stopped during the installation, end npm immediately, too. After a SIGTERM, npm would continue
    // for up to half a minute.
    endsBy: 'SIGKILL',
    onStart: (pid) => writeFileSync(note, String(pid)),
  });
  rmSync(note, { force: true });
  if (!ok) giveUp(`${output}\nThe packages could not be installed: is the npm registry reachable?`);
}
