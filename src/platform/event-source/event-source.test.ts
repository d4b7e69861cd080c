import { AppState } from 'react-native';
import { reportReturn } from '../app-return';
import { openEventSource } from '.';
import { startStreamServer } from './testing/stream-server';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** Opens a stream and lists what its listeners receive: the text of each message, and the type of any other event. */
const open = (...options: Parameters<typeof openEventSource>) => {
  const source = openEventSource(...options);
  const received: string[] = [];
  for (const type of ['open', 'message', 'error', 'pending'] as const) {
    source.addEventListener(type, ({ data }) => received.push(data ?? type));
  }
  return { ...source, received };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0);
});
afterEach(() => jest.useRealTimers());

it('continues from the last message after the connection was lost or became silent, until the caller closes the stream', async () => {
  const server = startStreamServer();
  const source = open('/updates', { headers: { Authorization: 'Bearer token' } });
  await pass(0);
  server.last().send('id: 7\ndata: 1.85\n\n');
  await pass(0);
  server.last().end();
  await pass(1000);
  expect(server.last().headers).toMatchObject({ 'Last-Event-ID': '7', Authorization: 'Bearer token' });

  server.last().send(': welcome\n: alive\ndata: 1.90\n\n');
  await pass(46_000);
  server.last().send('data: 1.95\n\n');
  await pass(0);
  expect(source.received).toEqual(['open', '1.85', 'error', 'open', '1.90', 'error', 'open', '1.95']);

  source.close();
  await pass(100_000);
  expect(server.connections).toHaveLength(3);
  expect(source.received).toHaveLength(8);
});

it('replaces a connection that becomes silent right after it was opened', async () => {
  const server = startStreamServer();
  const source = open('/updates');
  await pass(0);
  server.last().send(': welcome\n\n');
  await pass(40_000);
  server.last().send('data: 1.85\n\n');
  await pass(0);
  source.close();
  expect(source.received).toEqual(['open', 'error', 'open', '1.85']);
});

it('reports an error when the server ends the stream for good, and does not reconnect', async () => {
  const server = startStreamServer();
  server.status = 204;
  const source = open('/updates');
  await pass(100_000);
  expect(source.received).toEqual(['error']);
  expect(server.connections).toHaveLength(1);
});

it('requests the address from the caller before each connection, and waits as long as the caller specifies', async () => {
  const server = startStreamServer();
  let position = 0;
  const prepare = async () => {
    position += 1;
    return position === 3 ? undefined : { address: `/updates?cursor=${position}`, headers: { Token: 'new' } };
  };
  const source = open(prepare, { getPause: (failures) => 10_000 * (failures + 1) });
  await pass(0);
  server.last().send('id: 7\ndata: 1.85\n\n');
  await pass(0);
  server.status = 503;
  server.last().end();
  await pass(10_000);
  // Now the stream tries to connect for the third time. This fails, because `prepare` returns no address.
  await pass(20_000);
  server.status = 200;
  await pass(29_999);
  expect(server.connections).toHaveLength(2);
  await pass(1);
  source.close();
  expect(server.connections.map(({ query }) => query.cursor)).toEqual(['1', '2', '4']);
  expect(server.last().headers).toEqual({ Accept: 'text/event-stream', Token: 'new' });
  expect(source.received).toEqual(['open', '1.85', 'error', 'error', 'error', 'open']);
});

it('stays closed when a listener closes the stream after a sleep', async () => {
  const server = startStreamServer();
  const source = open('/updates');
  source.addEventListener('pending', source.close);
  await pass(0);
  reportReturn({ cause: 'sleep', since: 0 });
  await pass(0);
  expect(server.connections.map(({ isOpen }) => isOpen)).toEqual([false]);
});

it('has no connection while the app is hidden, and reconnects at once when the user, the device or the network is back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const server = startStreamServer();
  const source = open('/updates');
  const closed = open('/others');
  const setAppState = (state: 'active' | 'background') => {
    for (const [, listener] of listen.mock.calls) listener(state);
  };

  await pass(0);
  setAppState('background');
  await pass(100_000);
  expect(server.connections.map(({ isOpen }) => isOpen)).toEqual([false, false]);

  closed.close();
  setAppState('active');
  await pass(0);
  expect(source.received).toEqual(['open', 'pending', 'open']);

  jest.setSystemTime(Date.now() + 60_000);
  await pass(1000);
  expect(source.received).toEqual(['open', 'pending', 'open', 'pending', 'open']);
  expect(server.connections.map(({ isOpen }) => isOpen)).toEqual([false, false, false, true]);

  server.status = 503;
  server.last().end();
  await pass(60_000);
  server.status = 200;
  reportReturn({ cause: 'offline', since: Date.now() });
  await pass(0);
  expect(server.last().isOpen).toBe(true);
  source.close();
});
