// Checks that the app can be bundled for Android and iOS, and that this fails if the addresses of its servers are
// missing.
// Usage: node scripts/native/check-bundles.mjs <folder for the bundles>

import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp, root, runTool } from '../lib/shell.mjs';

const [, , folder] = process.argv;

const bundle = (env) => {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const args = ['export', ...platforms, '--output-dir', folder];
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
console.log('✓ bundles for phones');
