import { runSaga, stdChannel } from 'redux-saga';
import { pauseBeforeRetry, retryNow } from './app-return';

it('ends the pause before a retry early if the user or the connection returns', async () => {
  jest.useFakeTimers();
  const channel = stdChannel();
  const ended = jest.fn();
  const pause = () =>
    void runSaga({ channel }, pauseBeforeRetry, 1, { randomize: false }).toPromise().then(ended);
  pause();
  await jest.advanceTimersByTimeAsync(3999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledTimes(1);
  pause();
  channel.put(retryNow());
  await jest.advanceTimersByTimeAsync(0);
  expect(ended).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
