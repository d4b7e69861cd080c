import { call } from '@/core/store/effects';
import { onReturn } from '@/platform/app-return';
import { configureAppStore } from '.';
import { cancellable } from './cancellable';
import {
  takeEveryPoll,
  takeEveryRequest,
  takeLatestPoll,
  takeLatestRequest,
  takeLatestWrite,
} from './take-latest-request';

const requestItem = (id: number) => ({ type: 'ask', payload: { reqData: { id } } });

/** Runs a workflow whose requests wait until the test calls `respondTo` with their index. */
const start = (watch: typeof takeLatestRequest) => {
  const store = configureAppStore();
  const context = { language: 'en' };
  const pending: { respond: () => void; signal: AbortSignal }[] = [];
  const finished: number[] = [];
  const request = () =>
    cancellable((signal) => new Promise<void>((respond) => pending.push({ respond, signal })));
  store.injectSaga('asking', function* () {
    yield watch(
      'ask',
      function* ({ payload }: ReturnType<typeof requestItem>) {
        yield call(request);
        finished.push(payload.reqData.id);
      },
      () => context.language,
    );
  });
  const respondTo = async (index: number) => {
    pending[index]?.respond();
    await jest.advanceTimersByTimeAsync(0);
  };
  const getCancelled = () => pending.map(({ signal }) => signal.aborted);
  return { ...store, context, pending, finished, respondTo, getCancelled };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each(Object.entries({ takeLatestRequest, takeEveryRequest }))(
  "%s doesn't repeat a request until the slow server has responded",
  async (_name, watch) => {
    const { dispatch, pending, finished, respondTo } = start(watch);
    for (let tick = 0; tick < 4; tick++) {
      dispatch(requestItem(1));
      jest.advanceTimersByTime(2000);
    }
    expect(pending).toHaveLength(1);
    await respondTo(0);
    expect(finished).toEqual([1]);
    dispatch(requestItem(1));
    expect(pending).toHaveLength(2);
  },
);

it('cancels requests whose payload or context has changed', async () => {
  const { dispatch, context, finished, respondTo, getCancelled } = start(takeLatestRequest);
  dispatch(requestItem(1));
  dispatch(requestItem(2));
  context.language = 'ru';
  dispatch(requestItem(2));
  expect(getCancelled()).toEqual([true, true, false]);
  for (const index of [2, 0, 1]) await respondTo(index);
  expect(finished).toEqual([2]);
});

it('sends different requests in parallel', async () => {
  const { dispatch, finished, respondTo } = start(takeEveryRequest);
  for (const id of [1, 2, 1]) dispatch(requestItem(id));
  for (const index of [1, 0]) await respondTo(index);
  expect(finished).toEqual([2, 1]);
});

it.each([
  ['takeLatestRequest', takeLatestRequest, 60_000],
  ['takeEveryRequest', takeEveryRequest, 60_000],
  ['takeLatestWrite', takeLatestWrite, 30_000],
] as const)(
  '%s sends the same request again when the first one counts as lost',
  (_name, watch, lostAfterMs) => {
    const { dispatch, getCancelled } = start(watch);
    dispatch(requestItem(1));
    jest.advanceTimersByTime(lostAfterMs - 1);
    dispatch(requestItem(1));
    expect(getCancelled()).toEqual([false]);
    jest.advanceTimersByTime(1);
    dispatch(requestItem(1));
    expect(getCancelled()).toEqual([true, false]);
  },
);

it.each(Object.entries({ takeLatestPoll, takeEveryPoll }))(
  '%s requests odds again as soon as a slow server has responded',
  async (_name, watch) => {
    const { dispatch, pending, respondTo } = start(watch);
    dispatch(requestItem(1));
    // Another component requests the same data at the same time.
    dispatch(requestItem(1));
    await respondTo(0);
    expect(pending).toHaveLength(1);

    dispatch(requestItem(1));
    jest.advanceTimersByTime(2000);
    dispatch(requestItem(1));
    expect(pending).toHaveLength(2);
    await respondTo(1);
    expect(pending).toHaveLength(3);
    await respondTo(2);
    expect(pending).toHaveLength(3);
  },
);

it.each([
  ['takeLatestPoll', takeLatestPoll, true],
  ['takeEveryPoll', takeEveryPoll, true],
  ['takeLatestRequest', takeLatestRequest, false],
])(
  '%s repeats a request after the device has slept only if the request is a poll',
  (_name, watch, isRead) => {
    const stop = onReturn(() => {});
    const { dispatch, getCancelled } = start(watch);
    dispatch(requestItem(1));
    jest.setSystemTime(Date.now() + 6000);
    jest.advanceTimersByTime(1000);
    dispatch(requestItem(1));
    expect(getCancelled()).toEqual(isRead ? [true, false] : [false]);
    stop();
  },
);
