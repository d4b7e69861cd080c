import { runChecks } from './lib/checks.mjs';
import { ensureInstalled, ensureNodeForChecks } from './lib/install.mjs';

ensureNodeForChecks();
await ensureInstalled();
const { failed } = await runChecks();
process.exitCode = failed ? 1 : 0;
