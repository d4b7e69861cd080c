import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { giveUp, root, runTool } from './shell.mjs';

const OUTPUT = 'dist/web';
const INPUTS = [
  'src',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'tsconfig.base.json',
  'package-lock.json',
  '.env',
  '.env.local',
];

function* filesUnder(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesUnder(join(path, name));
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const path of INPUTS.flatMap((input) => [...filesUnder(join(root, input))])) {
    if (!/\.test\.tsx?$/.test(path)) hash.update(path.slice(root.length)).update(readFileSync(path));
  }
  const keys = JSON.parse(readFileSync(join(root, 'src/platform/build-config/keys.json'), 'utf8'));
  for (const key of Object.keys(keys)) hash.update(`${key}=${process.env[key] ?? ''}\n`);
  return hash.digest('hex');
}

function printSize(folder) {
  let plain = 0;
  let compressed = 0;
  for (const path of filesUnder(join(folder, '_expo'))) {
    const content = readFileSync(path);
    plain += content.length;
    compressed += gzipSync(content).length;
  }
  const kilobytes = (bytes) => `${Math.round(bytes / 1024)} KB`;
  console.log(`Browser bundle: ${kilobytes(compressed)} compressed, ${kilobytes(plain)} plain.`);
}

/** Builds the app for the browser unless the last build had the same inputs. Gives the folder. */
export async function buildWeb() {
  const folder = join(root, OUTPUT);
  const stamp = join(folder, '.inputs');
  const inputs = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === inputs) return folder;

  console.log('Building the app for the browser…');
  // Beside the old build until it's whole, so that a failure or Ctrl+C leaves a working one.
  const fresh = `${folder}-next`;
  rmSync(fresh, { recursive: true, force: true });
  const { ok, output } = await runTool('expo/bin/cli', [
    'export',
    '--platform',
    'web',
    '--output-dir',
    fresh,
  ]);
  if (!ok) giveUp(`${output}\nThe app could not be built for the browser: see the error above.`);
  writeFileSync(join(fresh, '.inputs'), inputs);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  printSize(folder);
  return folder;
}
