import { createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { ensureInstalled } from './lib/install.mjs';
import { giveUp, runTool } from './lib/shell.mjs';

await ensureInstalled();
const { checkFlags, runSandbox } = await import('./lib/run-sandbox.mjs');
await checkFlags();

const freePort = () =>
  new Promise((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

const port = await freePort();
const address = `http://localhost:${port}`;
// In a terminal it takes Ctrl+C for itself and ends well.
runTool('expo/bin/cli', ['start', '--port', String(port)], {
  env: { DEVELOPMENT: process.env.DEVELOPMENT || 'yes' },
  show: true,
}).then(({ ok }) => (ok ? process.exit() : giveUp('The development server ended: see the error above.')));

while (!(await fetch(`${address}/status`).catch(() => undefined))?.ok) await pause(200);
await runSandbox(['--app-server', address]);
