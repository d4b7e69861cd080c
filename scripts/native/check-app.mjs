// Checks that the app starts on simulated phones, opens its main screens and places a bet.
// Usage: node scripts/native/check-app.mjs <folder in which check-bundles.mjs has created the bundles>

import { giveUp, run } from '../lib/shell.mjs';
import { findBundle, systems } from './find-bundle.mjs';

const RUNNER = 'scripts/native/simulated-phone/run-app.mjs';
const TIME_LIMIT_MINUTES = 5;
const [, , folder] = process.argv;

async function check(system) {
  const args = ['--no-warnings', RUNNER, system, findBundle(folder, system)];
  let steps = '';
  const stop = () => giveUp(`${steps}✗ The app for ${system} still runs after ${TIME_LIMIT_MINUTES} minutes`);
  const timer = setTimeout(stop, TIME_LIMIT_MINUTES * 60_000);
  const { ok } = await run(process.execPath, args, {
    // An endless loop in the app would ignore other signals.
    endsBy: 'SIGKILL',
    onOutput: (text) => {
      steps += text;
    },
  });
  clearTimeout(timer);
  if (!ok) {
    const failure = `✗ The app for ${system} has failed in the last of these steps.`;
    giveUp(`${steps}${failure} If a native function is missing, add it in scripts/native/simulated-phone/`);
  }
  console.log(`✓ app for ${system}`);
}

await Promise.all(systems.map(check));
