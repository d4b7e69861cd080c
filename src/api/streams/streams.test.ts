import { runSaga } from 'redux-saga';
import { number } from '@/api/records';
import { eventMonitoring } from '@/core/monitoring';
import type { EventSource, EventSourceEvent } from '@/platform/event-source';
import { readStream, subscribeToSSE } from '.';

jest.spyOn(eventMonitoring, 'reportLogError').mockImplementation();

const start = (apply: (message: unknown) => unknown) => {
  const listeners = new Map<string, (event: EventSourceEvent) => void>();
  const close = jest.fn();
  const source: EventSource = {
    addEventListener: (type, listener) => void listeners.set(type, listener),
    removeAllEventListeners: () => listeners.clear(),
    close,
  };
  const channel = subscribeToSSE(source);
  const task = runSaga({}, readStream<number>, channel, number, (_, message) => apply(message));
  return {
    channel,
    task,
    close,
    send: (data: string) => listeners.get('message')?.({ type: 'message', data }),
  };
};

it('keeps events while the workflow is busy, and drops them when the stream is closed', async () => {
  const read: unknown[] = [];
  let rest = () => {};
  const { channel, task, close, send } = start((message) => {
    read.push(message);
    return new Promise<void>((resolve) => (rest = resolve));
  });
  send('1');
  send('2');
  rest();
  await Promise.resolve();
  expect(read).toEqual([1, 2]);

  send('3');
  channel.close();
  channel.close();
  rest();
  await task.toPromise();
  expect(read).toEqual([1, 2]);
  expect(close).toHaveBeenCalledTimes(1);
});

it("applies the next message after one that isn't JSON and one that can't be applied", () => {
  const odds: unknown[] = [];
  const { send } = start((message) => {
    if (message === 0) throw new Error('No odds');
    odds.push(message);
  });
  for (const data of ['1.85', '{"cut sho', '0', 'null', '1.9']) send(data);
  expect(odds).toEqual([1.85, 1.9]);
});
