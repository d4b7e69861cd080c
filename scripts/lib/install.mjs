import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { giveUp, isRunning, root, run } from './shell.mjs';

const OLDEST_NODE = [20, 19];

/** npm writes it last: without it an install was left half done. */
const installedList = 'node_modules/.package-lock.json';

/** The number of the process that installs. It stays behind when that doesn't come to its end. */
const note = join(root, '.cache/installing');

/** Longer than any install: the number may belong to a stranger by now. */
const PATIENCE = 300_000;

const packagesIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

function isInstalled() {
  if (!existsSync(join(root, installedList))) return false;
  const installed = packagesIn(installedList);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path || optional || (installed[path]?.version === version && existsSync(join(root, path))),
  );
}

/** Two at once would spoil each other's work. One may run in another terminal, or have outlived a killed start. */
async function waitFor(pid) {
  const end = Date.now() + PATIENCE;
  if (isRunning(pid)) console.log('Waiting for another install…');
  while (isRunning(pid) && Date.now() < end) await pause(200);
}

/** Brings node_modules in line with package-lock.json, which after a pull it may not be. */
export async function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
    giveUp(`Node ${process.versions.node} is too old: install ${OLDEST_NODE.join('.')} or newer.`);
  }
  const other = existsSync(note) && Number(readFileSync(note, 'utf8'));
  if (other && !isInstalled()) await waitFor(other);
  if (isInstalled()) return rmSync(note, { force: true });
  console.log('Installing packages…');
  // Over what is whole, `install` fetches only the difference; `ci` begins anew.
  const isWhole = !other && existsSync(join(root, installedList));
  const command = isWhole ? ['install', '--no-save'] : ['ci'];
  mkdirSync(dirname(note), { recursive: true });
  const { ok, output } = await run('npm', [...command, '--no-audit', '--no-fund', '--loglevel=error'], {
    // At anything milder npm finishes what it is at, for half a minute.
    endsBy: 'SIGKILL',
    onStart: (pid) => writeFileSync(note, String(pid)),
  });
  rmSync(note, { force: true });
  if (!ok) giveUp(`${output}\nThe packages could not be installed: is the npm registry reachable?`);
}
