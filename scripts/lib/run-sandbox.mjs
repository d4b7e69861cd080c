import { parseArgs } from 'node:util';
import { tsImport } from 'tsx/esm/api';
import { giveUp } from './shell.mjs';

/** Ends here when `--flags` names one that the app doesn't know: the sandbox can't tell. */
export async function checkFlags() {
  const { flags } = parseArgs({ options: { flags: { type: 'string' } }, strict: false }).values;
  const { findIdleFlags, findWrongFlags } = await tsImport(
    '../../src/core/config/feature-flags.ts',
    import.meta.url,
  );
  const wrong = findWrongFlags(flags);
  if (wrong) giveUp(wrong);
  const idle = findIdleFlags(flags);
  if (idle.length > 0) console.log(`Nothing will be different by ${idle.join(', ')} alone.`);
}

/** Runs the sandbox in this process, with the caller's own options (`npm start -- --port 5000`) last. */
export async function runSandbox(options) {
  process.argv.splice(2, 0, ...options);
  await tsImport('../../sandbox/main.ts', import.meta.url);
}
