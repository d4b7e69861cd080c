import { ApiManager } from '@/api';
import type { ErrorPayload } from '@/api/errors';
import { configProviderReducer } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { takeEvery } from '@/core/store/effects';
import { LogoEntityType } from '@/core/wire';
import { reducer as languages } from '@/localization/languages/slice';
import { reducer as events, eventsProviderActions } from '../events/store/slice';
import { reducer as logos, logosProviderActions } from '../logos/slice';
import { eventsProviderSaga } from '../provider/root';
import { createEvent } from '../provider/testing/server';
import * as line from './line-event-container';
import * as live from './live-event-container';
import { lineEventContainerSaga, liveEventContainerSaga } from './workflow';

it.each([
  ['line', line.eventContainerActions, [true, false]],
  ['live', live.eventContainerActions, [false, true]],
])('requests the event of the %s screen, and reports a failure only to that screen', (_, actions, asks) => {
  const store = configureAppStore();
  store.injectReducer(line.sliceKey, line.reducer);
  store.injectReducer(live.sliceKey, live.reducer);
  store.injectSaga(line.sliceKey, lineEventContainerSaga);
  store.injectSaga(live.sliceKey, liveEventContainerSaga);

  let fail = () => {};
  store.injectSaga('events', function* () {
    yield takeEvery(eventsProviderActions.fetchEvent, ({ payload: { reqData, sideEffects } }) => {
      const failure = { code: 'UNKNOWN', title: String(reqData.eventId) } as ErrorPayload;
      fail = () => sideEffects?.onError && store.dispatch(sideEffects.onError(failure));
    });
  });

  const read = () => {
    const { lineEventContainer, liveEventContainer } = store.getState();
    return [lineEventContainer, liveEventContainer].map(({ data }) => data.fetchItem);
  };
  store.dispatch(actions.fetchEvent({ eventId: 5 }));
  expect(read().map(({ loading }) => loading)).toEqual(asks);
  fail();
  expect(read().map(({ loading, error }) => loading || error?.title === '5')).toEqual(asks);
});

it('requests the logos of both teams until they are known, without repeating a slow request for the event', async () => {
  const event = createEvent();
  let respond = () => {};
  const getEvent = jest.fn(
    () => new Promise((resolve) => (respond = () => resolve({ data: event, headers: {} }))),
  );
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getEvent } as never);
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer(live.sliceKey, live.reducer);
  store.injectReducer('eventsProvider', events);
  store.injectReducer('logosProvider', logos);
  store.injectSaga(live.sliceKey, liveEventContainerSaga);
  store.injectSaga('eventsProvider', eventsProviderSaga);
  const requestLogos = jest.fn();
  store.injectSaga('logosProvider', function* () {
    yield takeEvery(logosProviderActions.fetchLogo, requestLogos);
  });
  const poll = () => store.dispatch(live.eventContainerActions.fetchEvent({ eventId: event.id }));
  const endRequest = async () => {
    respond();
    await new Promise(process.nextTick);
  };

  for (const count of [1, 2]) {
    poll();
    await endRequest();
    expect(requestLogos).toHaveBeenCalledTimes(count);
  }

  poll();
  const items = event.competitors.map(({ id }) => ({ entityId: id }));
  const resData = { entityType: LogoEntityType.Competitor, items };
  store.dispatch(logosProviderActions.fetchLogoSuccess({ resData }));
  poll();
  expect(getEvent).toHaveBeenCalledTimes(3);
  await endRequest();
  expect(requestLogos).toHaveBeenCalledTimes(2);
});
