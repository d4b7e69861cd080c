import { tsImport } from 'tsx/esm/api';

/** Runs the sandbox in this process, with the caller's own options (`npm start -- --port 5000`) last. */
export async function runSandbox(options) {
  process.argv.splice(2, 0, ...options);
  await tsImport('../../sandbox/main.ts', import.meta.url);
}
