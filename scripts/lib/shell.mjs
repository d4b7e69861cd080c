import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

// The tools' own questions to the outside: versions, telemetry, advertisements.
const quietTools = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NO_UPDATE_NOTIFIER: '1' };

const running = new Set();

process.on('exit', () => {
  for (const child of running) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(130));

/**
 * Runs a command in the project's folder and gives what it printed.
 * @param {string} command
 * @param {string[]} args
 * @param {{ env?: Record<string, string>, show?: boolean }} [options] `show` prints as it goes.
 * @returns {Promise<{ ok: boolean, output: string }>}
 */
export function run(command, args, { env, show = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...quietTools, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      // On Windows npm is a batch file, which only a shell runs.
      shell: process.platform === 'win32' && command === 'npm',
    });
    running.add(child);
    let output = '';
    child.stdout?.on('data', (text) => {
      output += text;
    });
    child.stderr?.on('data', (text) => {
      output += text;
    });
    child.on('error', (error) => {
      running.delete(child);
      resolve({ ok: false, output: error.message });
    });
    child.on('close', (code) => {
      running.delete(child);
      resolve({ ok: code === 0, output });
    });
  });
}

/** Runs a package's command with this very Node, so no shell and no `npx` stand between. */
export const runTool = (path, args, options) =>
  run(process.execPath, [`node_modules/${path}`, ...args], options);

/** Ends with one line that says what to do, and no stack. */
export function giveUp(line) {
  console.error(line);
  process.exit(1);
}
