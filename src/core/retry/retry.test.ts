import { MaxAttemptsError, withRetry } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const failingRequest = (answers: number) => {
  const times: number[] = [];
  const request = async () => {
    times.push(Date.now());
    if (times.length <= answers) throw new Error('no answer');
    return 'answer';
  };
  return { request, waits: () => times.slice(1).map((time, index) => time - (times[index] ?? 0)) };
};

describe('withRetry', () => {
  it('waits longer each time, up to the limit, and gives up with the number of tries', async () => {
    const { request, waits } = failingRequest(Number.POSITIVE_INFINITY);
    const result = withRetry(request, { randomize: false }).catch((error) => error);
    await jest.runAllTimersAsync();
    expect(waits()).toEqual([2000, 4000, 8000, 16000, 30000]);
    expect(await result).toEqual(new MaxAttemptsError(5));
  });

  it('spreads the waits, but never beyond the limit', async () => {
    const { request, waits } = failingRequest(5);
    const result = withRetry(request);
    await jest.runAllTimersAsync();
    expect(waits()[0]).toBeGreaterThanOrEqual(2000);
    expect(waits()[0]).toBeLessThanOrEqual(2100);
    expect(waits()[4]).toBe(30000);
    expect(await result).toBe('answer');
  });

  it('sends one request when none may follow', async () => {
    const { request, waits } = failingRequest(1);
    await expect(withRetry(request, { maxAttempts: 0 })).rejects.toThrow(MaxAttemptsError);
    expect(waits()).toEqual([]);
  });
});
