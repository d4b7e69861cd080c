import { fetch } from 'expo/fetch';
import { AppState } from 'react-native';
import { openEventSource } from '.';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const request = jest.mocked(fetch);
const encoder = new TextEncoder();

/** A connection that the test speaks through. */
const answer = () => {
  let speaker: ReadableStreamDefaultController<Uint8Array> | undefined;
  const body = new ReadableStream<Uint8Array>({
    start: (controller) => {
      speaker = controller;
    },
  });
  request.mockImplementationOnce(async (_address, options) => {
    options?.signal?.addEventListener('abort', () => speaker?.error(new Error('aborted')));
    const headers = new Headers({ 'content-type': 'text/event-stream' });
    return { ok: true, status: 200, headers, body } as Awaited<ReturnType<typeof fetch>>;
  });
  return { say: (text: string) => speaker?.enqueue(encoder.encode(text)), hangUp: () => speaker?.close() };
};

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0);
});
afterEach(() => {
  jest.useRealTimers();
  request.mockReset();
});

it('goes on after a drop and after a silence from where it was, until it is closed', async () => {
  const first = answer();
  const second = answer();
  const third = answer();
  const source = openEventSource('/updates', { headers: { Authorization: 'Bearer token' } });
  const heard: string[] = [];
  for (const type of ['open', 'message', 'error'] as const) {
    source.addEventListener(type, ({ data }) => heard.push(data ?? type));
  }

  await pass(0);
  first.say('id: 7\ndata: 1.85\n\n');
  await pass(0);
  first.hangUp();
  await pass(1000);
  expect(request.mock.calls[1]?.[1]?.headers).toMatchObject({
    'Last-Event-ID': '7',
    Authorization: 'Bearer token',
  });

  second.say(': welcome\n: alive\ndata: 1.90\n\n');
  await pass(46_000);
  third.say('data: 1.95\n\n');
  await pass(0);
  expect(heard).toEqual(['open', '1.85', 'error', 'open', '1.90', 'error', 'open', '1.95']);

  source.close();
  await pass(100_000);
  expect(request).toHaveBeenCalledTimes(3);
  expect(heard).toHaveLength(8);
});

it('replaces a connection that falls silent right after it has opened', async () => {
  const silent = answer();
  const next = answer();
  const heard: string[] = [];
  const source = openEventSource('/updates');
  source.addEventListener('message', ({ data = '' }) => heard.push(data));
  await pass(0);
  silent.say(': welcome\n\n');
  await pass(40_000);
  next.say('data: 1.85\n\n');
  await pass(0);
  source.close();
  expect(heard).toEqual(['1.85']);
});

it('tells of its end when the server has no more to say, and asks no further', async () => {
  const headers = new Headers();
  request.mockResolvedValue({ ok: true, status: 204, headers } as Awaited<ReturnType<typeof fetch>>);
  const onError = jest.fn();
  openEventSource('/updates').addEventListener('error', onError);
  await pass(100_000);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
});

it('holds no connection while nobody sees the app, and goes on when somebody does', async () => {
  const watching = jest.spyOn(AppState, 'addEventListener');
  answer();
  answer();
  const source = openEventSource('/updates');
  const closed = openEventSource('/others');
  const heard: string[] = [];
  for (const type of ['open', 'error', 'pending'] as const) {
    source.addEventListener(type, () => heard.push(type));
  }
  const turn = (state: 'active' | 'background') => {
    for (const [, listener] of watching.mock.calls) listener(state);
  };

  await pass(0);
  turn('background');
  await pass(100_000);
  expect(request.mock.calls.map(([, options]) => options?.signal?.aborted)).toEqual([true, true]);

  // A listener may still be called in the turn in which another one has closed its stream.
  closed.close();
  answer();
  turn('active');
  await pass(0);
  expect(request).toHaveBeenCalledTimes(3);
  expect(heard).toEqual(['open', 'pending', 'open']);
  source.close();
});
