import { ensureInstalled } from './lib/install.mjs';

await ensureInstalled();
const { buildWeb } = await import('./lib/build-web.mjs');
const { runSandbox } = await import('./lib/run-sandbox.mjs');
await runSandbox(['--app', await buildWeb()]);
