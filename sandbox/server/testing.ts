import { manualClock, type Sandbox, type SandboxOptions, startSandbox } from '..';

const SATURDAY_AFTERNOON = Date.parse('2026-05-16T14:00:00Z');
const running: Sandbox[] = [];

export async function startTestSandbox(options: Partial<SandboxOptions> = {}): Promise<Sandbox> {
  const sandbox = await startSandbox({
    port: 0,
    seed: 1,
    scenario: 'quiet',
    clock: manualClock(SATURDAY_AFTERNOON),
    ...options,
  });
  running.push(sandbox);
  return sandbox;
}

export async function stopTestSandboxes(): Promise<void> {
  await Promise.all(running.splice(0).map((sandbox) => sandbox.stop()));
}

/** Returns a function that sends requests as a test user. By default, the first one. */
export function signIn({ address, sessions, world }: Sandbox, userIndex = 0) {
  const user = world.users()[userIndex];
  if (!user) throw new Error(`There is no test user ${userIndex}`);
  const headers = { authorization: `Bearer ${sessions.signIn(user.id).access_token}` };
  const request = (path: string, method = 'GET', body?: object) =>
    fetch(`${address}/api${path}`, {
      method,
      headers: { ...headers, 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
  return { user, headers, request };
}

/**
 * Subscribes to updates, such as changed odds. Returns a function that returns the next message, or undefined after the
 * server has closed the connection.
 */
export async function openUpdates(
  { address }: Sandbox,
  query: string,
  path = '/events/updates',
  headers: Record<string, string> = {},
) {
  const response = await fetch(`${address}/api${path}?${query}`, { headers });
  if (!response.body) throw new Error(`The stream answered ${response.status}`);
  const reader = response.body.pipeThrough(new TextDecoderStream()).getReader();
  let unread = '';
  return async function nextMessage(): Promise<string | undefined> {
    for (;;) {
      const end = unread.indexOf('\n\n');
      if (end >= 0) {
        const block = unread.slice(0, end);
        unread = unread.slice(end + 2);
        if (block.startsWith('data: ')) return block.slice('data: '.length);
        continue;
      }
      const { done, value } = await reader.read();
      if (done) return undefined;
      unread += value;
    }
  };
}
