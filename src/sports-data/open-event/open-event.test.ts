import type { ErrorPayload } from '@/api/errors';
import { configureAppStore } from '@/core/store';
import { takeEvery } from '@/core/store/effects';
import { LogoEntityType } from '@/core/wire';
import { reducer as events, eventsProviderActions } from '../events/store/slice';
import { reducer as logos, logosProviderActions } from '../logos/slice';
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

it('requests the logos of both teams only until they are known', () => {
  const store = configureAppStore();
  store.injectReducer(live.sliceKey, live.reducer);
  store.injectReducer('eventsProvider', events);
  store.injectReducer('logosProvider', logos);
  store.injectSaga(live.sliceKey, liveEventContainerSaga);
  const requested: unknown[] = [];
  store.injectSaga('events', function* () {
    yield takeEvery(eventsProviderActions.fetchEvent, ({ payload }) => {
      requested.push(payload.params?.withCompetitorsLogo);
    });
  });
  const event = createEvent();
  const items = event.competitors.map(({ id }) => ({ entityId: id }));
  const poll = live.eventContainerActions.fetchEvent({ eventId: event.id });
  store.dispatch(poll);
  store.dispatch(eventsProviderActions.eventsLoaded({ resData: { items: [event] }, sequence: 1 }));
  store.dispatch(poll);
  const resData = { entityType: LogoEntityType.Competitor, items };
  store.dispatch(logosProviderActions.fetchLogoSuccess({ resData }));
  store.dispatch(poll);
  expect(requested).toEqual([true, true, false]);
});
