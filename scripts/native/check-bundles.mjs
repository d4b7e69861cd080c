// Checks that the app can be bundled for Android and iOS, and that this fails if the addresses of its servers are
// missing. Keeps the bundles for check-app.mjs, which runs them.
// Usage: node scripts/native/check-bundles.mjs <folder for the bundles>

import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp, root, run, runTool } from '../lib/shell.mjs';
import { findBundle, systems } from './find-bundle.mjs';

const [, , folder] = process.argv;

const bundle = (env) => {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  // Create scripts instead of bytecode, because check-app.mjs runs them in Node. Like builds for phones, don't minify
  // them.
  const format = ['--no-bytecode', '--no-minify', '--source-maps'];
  const args = ['export', ...platforms, ...format, '--output-dir', folder];
  return runTool('expo/bin/cli', args, { env: { ...env, EXPO_NO_DOTENV: '1' } });
};

const refused = await bundle({});
if (refused.ok || !refused.output.includes('API_URL is missing')) {
  giveUp(`${refused.output}\n✗ A release without addresses isn't refused`);
}

const keys = JSON.parse(readFileSync(join(root, 'src/platform/build-config/keys.json'), 'utf8'));
const required = Object.entries(keys).filter(([, value]) => value.required);
const { ok, output } = await bundle(Object.fromEntries(required.map(([key, { example }]) => [key, example])));
if (!ok) giveUp(`${output}\n✗ Releases for phones can't be bundled`);

// Phones run the scripts in Hermes, which doesn't accept everything that Node does.
const COMPILERS = { darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = join(
  'node_modules/hermes-compiler/hermesc',
  COMPILERS[process.platform] ?? 'linux64-bin',
  'hermesc',
);
await Promise.all(
  systems.map(async (system) => {
    const script = findBundle(folder, system);
    const compiled = await run(compiler, ['-O0', '-w', '-emit-binary', '-out', `${script}.hbc`, script]);
    if (!compiled.ok) giveUp(`${compiled.output}\n✗ Hermes can't compile the bundle for ${system}`);
  }),
);
console.log('✓ bundles for phones');
