import { createHabits } from './habits';
import { Streams } from './streams';

it('sends regular comments in real time, although the clock of a test stands still', async () => {
  jest.useFakeTimers();
  const streams = new Streams(createHabits());
  const reader = streams.start(() => () => {}).getReader();
  const read = async () => new TextDecoder().decode((await reader.read()).value);
  expect(await read()).toBe(': open\n\n');
  jest.advanceTimersByTime(30_000);
  expect([await read(), await read()]).toEqual([': still here\n\n', ': still here\n\n']);
  streams.closeAll();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
