import { runSaga, stdChannel } from 'redux-saga';
import { call } from '@/core/store/effects';
import { retryNow } from './app-return';
import { untilAnswered } from './until-answered';

it('repeats a request until the server responds, later less often, and at once when the user returns to the app', async () => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(1);
  const channel = stdChannel();
  const request = jest.fn((): boolean => false);
  runSaga(
    { channel },
    untilAnswered(function* () {
      const isAnswered = yield* call(request);
      return isAnswered;
    }),
    undefined,
  );
  const count = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return request.mock.calls.length;
  };
  expect([await count(0), await count(60), await count(60)]).toEqual([1, 8, 14]);
  const afterAnHour = await count(3600);
  expect((await count(60)) - afterAnHour).toBe(2);
  const before = request.mock.calls.length;
  request.mockReturnValue(true);
  channel.put(retryNow());
  expect([await count(0), await count(300)]).toEqual([before + 1, before + 1]);
});
