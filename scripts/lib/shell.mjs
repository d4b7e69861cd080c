import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

// Stop Expo and other tools from checking for updates and sending usage data.
const quietTools = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NO_UPDATE_NOTIFIER: '1' };

/** The running child processes, each with the signal that ends it. */
const running = new Map();

process.on('exit', () => {
  for (const [child, signal] of running) child.kill(signal);
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(130));

// End this process when npm has ended. A signal to npm ends npm and its shell, but not this process. The shell is this
// process's parent, so check whether the parent is still the same.
const shell = process.ppid;
const endWithShell = () => process.ppid !== shell && process.exit(130);
if (process.env.npm_lifecycle_event) setInterval(endWithShell, 500).unref();

export function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/**
 * Runs a command in the project's folder and returns what it printed.
 * @param {string} command
 * @param {string[]} args
 * @param {{
 *   env?: Record<string, string>,
 *   show?: boolean,
 *   endsBy?: string,
 *   onStart?: (pid?: number) => void,
 *   onOutput?: (text: string) => void,
 * }} [options]
 *   `show` connects the command to the terminal. `endsBy` is the signal for a command that is still running when this
 *   process ends.
 * @returns {Promise<{ ok: boolean, output: string }>}
 */
export function run(command, args, options = {}) {
  const { env, show = false, endsBy = 'SIGTERM', onStart, onOutput } = options;
  return new Promise((resolve) => {
    // On Windows, npm is a batch file, which only a shell can run. Node expects a shell's command as one text.
    const needsShell = process.platform === 'win32' && command === 'npm';
    const call = needsShell ? [[command, ...args].join(' ')] : [command, args];
    const child = spawn(...call, {
      cwd: root,
      env: { ...process.env, ...quietTools, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      shell: needsShell,
    });
    running.set(child, endsBy);
    onStart?.(child.pid);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => {
        output += text;
        onOutput?.(text);
      });
    }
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

/** Runs a package's command with the current version of Node, without a shell or `npx`. */
export const runTool = (path, args, options) =>
  run(process.execPath, [`node_modules/${path}`, ...args], options);

/** Prints a line that says what to do, and ends the program without a stack trace. */
export function giveUp(line) {
  console.error(line);
  process.exit(1);
}
