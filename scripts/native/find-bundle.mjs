import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

export const systems = ['android', 'ios'];

/** Returns the path of the script that check-bundles.mjs has created for a system in this folder. */
export function findBundle(folder, system) {
  const scripts = resolve(folder, '_expo/static/js', system);
  return resolve(
    scripts,
    readdirSync(scripts).find((name) => name.endsWith('.js')),
  );
}
