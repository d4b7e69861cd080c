import { MaxAttemptsError, withRetry } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const failingRequest = (failures: number) => {
  const times: number[] = [];
  const request = async () => {
    times.push(Date.now());
    if (times.length <= failures) throw new Error('no answer');
    return 'answer';
  };
  return { request, waits: () => times.slice(1).map((time, index) => time - (times[index] ?? 0)) };
};

describe('withRetry', () => {
  it('waits longer before each attempt, up to a limit, and fails after the last one', async () => {
    const { request, waits } = failingRequest(Number.POSITIVE_INFINITY);
    const result = withRetry(request, { randomize: false }).catch((error) => error);
    await jest.runAllTimersAsync();
    expect(waits()).toEqual([2000, 4000, 8000, 16000, 30000]);
    expect(await result).toEqual(new MaxAttemptsError(5));
  });

  it.each([
    [0, [1000, 2000, 4000, 8000, 15_000]],
    [0.5, [2000, 4000, 8000, 16_000, 22_500]],
    [1, [3000, 6000, 12_000, 24_000, 30_000]],
  ])('varies the waits randomly within the limit (random number %d)', async (dice, expected) => {
    jest.spyOn(Math, 'random').mockReturnValue(dice);
    const { request, waits } = failingRequest(5);
    const result = withRetry(request);
    await jest.runAllTimersAsync();
    expect(waits()).toEqual(expected);
    expect(await result).toBe('answer');
  });

  it('sends a single request if no further attempts are allowed', async () => {
    const { request, waits } = failingRequest(1);
    await expect(withRetry(request, { maxAttempts: 0 })).rejects.toThrow(MaxAttemptsError);
    expect(waits()).toEqual([]);
  });
});
