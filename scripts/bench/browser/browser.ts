import { spawn } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Readable, Writable } from 'node:stream';

const BRAKE = join(__dirname, 'brake.mjs');

interface Message {
  id?: number;
  result?: object;
  error?: { message: string };
}

const FLAGS = [
  '--headless=new',
  // Chromium's sandbox isn't available to root, nor in many containers. The benchmark opens only its own pages.
  '--no-sandbox',
  '--no-first-run',
  '--disable-extensions',
  '--disable-background-networking',
  '--remote-debugging-pipe',
];

/**
 * Starts Chromium and controls it directly. Playwright observes everything that a page loads, which slows the page by
 * tens of milliseconds per response.
 */
export const startBrowser = (path: string) => {
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  const child = spawn(path, [...FLAGS, `--user-data-dir=${profile}`], {
    // Start the browser as a process group, so that `slowDown` below can slow down all of its processes together.
    detached: true,
    stdio: ['ignore', 'ignore', 'pipe', 'pipe', 'pipe'],
  });
  const [, , errors, input, output] = child.stdio;
  if (!(input instanceof Writable && output instanceof Readable)) throw new Error('The browser has no pipes');
  let report = '';
  errors?.setEncoding('utf8').on('data', (text: string) => {
    report = (report + text).slice(-2000);
  });
  const failAtExit = () => {
    console.error(`${report}\nThe browser ended: see the error above.`);
    process.exit(1);
  };
  child.on('close', failAtExit);
  // Ignore failed messages to a browser that has ended, because `failAtExit` already reports its end.
  input.on('error', () => {});
  const waiting = new Map<number, (message: Message) => void>();
  let lastId = 0;
  let unread = '';
  output.setEncoding('utf8').on('data', (text: string) => {
    const messages = (unread + text).split('\0');
    unread = messages.pop() ?? '';
    for (const message of messages.map((text): Message => JSON.parse(text))) {
      if (message.id) waiting.get(message.id)?.(message);
    }
  });

  const send = <Result>(method: string, params: object = {}, sessionId?: string) =>
    new Promise<Result>((resolve, reject) => {
      const id = ++lastId;
      waiting.set(id, ({ result, error }) => {
        waiting.delete(id);
        if (error) reject(new Error(`${method}: ${error.message}`));
        else resolve(result as Result);
      });
      input.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });

  const stop = () =>
    new Promise<void>((resolve) => {
      child.off('close', failAtExit).on('exit', () => {
        // The browser's other processes may still write to the profile folder, so retry.
        rm(profile, { recursive: true, force: true, maxRetries: 20 }).then(resolve, () => resolve());
      });
      child.kill();
    });

  /** Slows the whole browser down until the returned function is called. */
  const slowDown = () => {
    const brake = spawn(process.execPath, [BRAKE, String(child.pid)], { stdio: 'inherit' });
    return () =>
      new Promise<void>((resolve) => {
        brake.on('exit', () => resolve());
        brake.kill();
      });
  };

  return { send, slowDown, stop };
};

export type Browser = ReturnType<typeof startBrowser>;
