import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp, root, run } from './shell.mjs';

const OLDEST_NODE = [20, 19];

const packagesIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

function isInstalled() {
  const installedList = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, installedList))) return false;
  const installed = packagesIn(installedList);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path || optional || (installed[path]?.version === version && existsSync(join(root, path))),
  );
}

/** Brings node_modules in line with package-lock.json, which after a pull it may not be. */
export async function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
    giveUp(`Node ${process.versions.node} is too old: install ${OLDEST_NODE.join('.')} or newer.`);
  }
  if (isInstalled()) return;
  console.log('Installing packages…');
  // Over what is there already, `install` fetches only the difference; `ci` would begin anew.
  const command = existsSync(join(root, 'node_modules')) ? ['install', '--no-save'] : ['ci'];
  const { ok, output } = await run('npm', [...command, '--no-audit', '--no-fund', '--loglevel=error']);
  if (!ok) giveUp(`${output}\nThe packages could not be installed: is the npm registry reachable?`);
}
