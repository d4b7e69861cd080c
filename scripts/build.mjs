import { relative } from 'node:path';
import { ensureInstalled } from './lib/install.mjs';
import { root } from './lib/shell.mjs';

await ensureInstalled();
const { buildWebRelease } = await import('./lib/build-web.mjs');
console.log(
  `The app is in ${relative(root, await buildWebRelease())}/. docs/hosting.md explains how to host it.`,
);
