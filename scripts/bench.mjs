import { ensureInstalled } from './lib/install.mjs';
import { runTool } from './lib/shell.mjs';

await ensureInstalled();
const { ensureBrowser } = await import('./lib/browser.mjs');
await ensureBrowser();
const { ok } = await runTool(
  'tsx/dist/cli.mjs',
  ['--require', './scripts/bench/without-device.cjs', 'scripts/bench/main.ts'],
  { show: true },
);
process.exitCode = ok ? 0 : 1;
