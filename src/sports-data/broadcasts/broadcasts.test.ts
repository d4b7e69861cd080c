import { ApiManager } from '@/api';
import { configureAppStore } from '@/core/store';
import { reducer as languages } from '@/localization/languages/slice';
import {
  selectBroadcastAvailabilityByEventId,
  selectBroadcastByEventId,
  selectHasBroadcastFailed,
} from './selectors';
import { broadcastProviderActions as actions, reducer } from './slice';
import { broadcastProviderSaga } from './workflow';

it('keeps the last known broadcasts after failures and incomplete responses, and reports each result to the caller', async () => {
  const api = { getEventsBroadcastsAvailability: jest.fn(), getEventBroadcast: jest.fn() };
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
  const store = configureAppStore();
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('broadcastProvider', reducer);
  store.injectSaga('broadcastProvider', broadcastProviderSaga);
  const fetchAvailability = async () => {
    store.dispatch(actions.fetchBroadcastsAvailability({ reqData: { eventIds: [1, 2, 3] } }));
    await new Promise(process.nextTick);
    return [1, 2, 3].map((id) => selectBroadcastAvailabilityByEventId(store.getState(), id));
  };
  const setResponse = (...items: object[]) =>
    api.getEventsBroadcastsAvailability.mockResolvedValueOnce({ data: { items } });

  setResponse({ eventId: 1, available: true }, { eventId: 2, available: true });
  expect(await fetchAvailability()).toEqual([true, true, false]);
  setResponse({ eventId: 2, available: false });
  expect(await fetchAvailability()).toEqual([true, false, false]);
  api.getEventsBroadcastsAvailability.mockRejectedValueOnce(new Error('down'));
  expect(await fetchAvailability()).toEqual([true, false, false]);

  const outcomes: unknown[] = [];
  const recordOutcome = (outcome: unknown) => {
    outcomes.push(outcome);
    return { type: 'told' };
  };
  const sideEffects = { onSuccess: recordOutcome, onError: recordOutcome };
  const reqData = { eventId: 1, redirectUrl: 'https://app' };
  const resData = { eventId: 1, broadcastUrl: '' };
  api.getEventBroadcast.mockResolvedValueOnce({ data: resData }).mockRejectedValueOnce(new Error('down'));
  for (let time = 0; time < 2; time++) store.dispatch(actions.fetchBroadcast({ reqData, sideEffects }));
  await new Promise(process.nextTick);
  expect(selectBroadcastByEventId(store.getState(), 1)).toEqual(resData);
  expect(outcomes).toEqual([{ reqData, resData }, expect.objectContaining({ title: 'down' })]);

  // The next request for each event gets no response. Event 1 keeps the error of its previous request, and event 2 has
  // no error, because this is its first request.
  api.getEventBroadcast.mockReturnValue(new Promise(() => {}));
  const haveFailed = [1, 2].map((eventId) => {
    store.dispatch(actions.fetchBroadcast({ reqData: { ...reqData, eventId } }));
    return selectHasBroadcastFailed(store.getState(), eventId);
  });
  expect(haveFailed).toEqual([true, false]);
});
