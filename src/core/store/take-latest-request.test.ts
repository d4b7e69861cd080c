import { call } from '@/core/store/effects';
import { onReturn } from '@/platform/app-return';
import { configureAppStore } from '.';
import { cancellable } from './cancellable';
import { takeEveryPoll, takeEveryRequest, takeLatestPoll, takeLatestRequest } from './take-latest-request';

const ask = (id: number) => ({ type: 'ask', payload: { reqData: { id } } });

/** Runs a workflow whose requests wait until the test calls `answer` with their index. */
const start = (watch: typeof takeLatestRequest) => {
  const store = configureAppStore();
  const context = { language: 'en' };
  const pending: { answer: () => void; signal: AbortSignal }[] = [];
  const answered: number[] = [];
  const request = () =>
    cancellable((signal) => new Promise<void>((answer) => pending.push({ answer, signal })));
  store.injectSaga('asking', function* () {
    yield watch(
      'ask',
      function* ({ payload }: ReturnType<typeof ask>) {
        yield call(request);
        answered.push(payload.reqData.id);
      },
      () => context.language,
    );
  });
  const answer = async (index: number) => {
    pending[index]?.answer();
    await jest.advanceTimersByTimeAsync(0);
  };
  const getCancelled = () => pending.map(({ signal }) => signal.aborted);
  return { ...store, context, pending, answered, answer, getCancelled };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([takeLatestRequest, takeEveryRequest])(
  "doesn't repeat a request until the slow server has responded",
  async (watch) => {
    const { dispatch, pending, answered, answer } = start(watch);
    for (let tick = 0; tick < 4; tick++) {
      dispatch(ask(1));
      jest.advanceTimersByTime(2000);
    }
    expect(pending).toHaveLength(1);
    await answer(0);
    expect(answered).toEqual([1]);
    dispatch(ask(1));
    expect(pending).toHaveLength(2);
  },
);

it('cancels requests whose payload or context has changed', async () => {
  const { dispatch, context, answered, answer, getCancelled } = start(takeLatestRequest);
  dispatch(ask(1));
  dispatch(ask(2));
  context.language = 'ru';
  dispatch(ask(2));
  expect(getCancelled()).toEqual([true, true, false]);
  for (const index of [2, 0, 1]) await answer(index);
  expect(answered).toEqual([2]);
});

it('sends different requests in parallel', async () => {
  const { dispatch, answered, answer } = start(takeEveryRequest);
  for (const id of [1, 2, 1]) dispatch(ask(id));
  for (const index of [1, 0]) await answer(index);
  expect(answered).toEqual([2, 1]);
});

it.each([takeLatestRequest, takeEveryRequest])(
  'sends the same request again when the first one counts as lost',
  (watch) => {
    const { dispatch, getCancelled } = start(watch);
    dispatch(ask(1));
    jest.advanceTimersByTime(59_999);
    dispatch(ask(1));
    expect(getCancelled()).toEqual([false]);
    jest.advanceTimersByTime(1);
    dispatch(ask(1));
    expect(getCancelled()).toEqual([true, false]);
  },
);

it.each([takeLatestPoll, takeEveryPoll])(
  'requests odds again as soon as a slow server has responded',
  async (watch) => {
    const { dispatch, pending, answer } = start(watch);
    dispatch(ask(1));
    // Another component requests the same data at the same time.
    dispatch(ask(1));
    await answer(0);
    expect(pending).toHaveLength(1);

    dispatch(ask(1));
    jest.advanceTimersByTime(2000);
    dispatch(ask(1));
    expect(pending).toHaveLength(2);
    await answer(1);
    expect(pending).toHaveLength(3);
    await answer(2);
    expect(pending).toHaveLength(3);
  },
);

it.each([
  [takeLatestPoll, true],
  [takeEveryPoll, true],
  [takeLatestRequest, false],
])('repeats a request for odds after the device has slept, but never a payment', (watch, isRead) => {
  const stop = onReturn(() => {});
  const { dispatch, getCancelled } = start(watch);
  dispatch(ask(1));
  jest.setSystemTime(Date.now() + 6000);
  jest.advanceTimersByTime(1000);
  dispatch(ask(1));
  expect(getCancelled()).toEqual(isRead ? [true, false] : [false]);
  stop();
});
