import { configureAppStore } from '@/core/store';
import { createEvent } from '@/sports-data/provider/testing/server';
import { selectFilterIsTop, selectLiveEventsIsLoading, selectLiveHasFailed } from './selectors';
import { liveContainerActions as actions, getFetchLiveReqData, reducer } from './slice';

const FOOTBALL = 100;
const TENNIS = 101;

const setUp = () => {
  const { dispatch, getState, injectReducer } = configureAppStore();
  injectReducer('liveContainer', reducer);
  const request = (sportId: number, top: boolean) => getFetchLiveReqData({ sportId, top });
  return {
    fetchLive: (sportId: number, top: boolean) => dispatch(actions.fetchLive(request(sportId, top))),
    respond: (sportId: number, top: boolean, ...ids: number[]) => {
      const resData = { items: ids.map((id) => createEvent({ id })) };
      const responseInfo = { headers: {}, requestedAt: 1 };
      dispatch(actions.fetchLiveSuccess({ reqData: request(sportId, top), resData, responseInfo }));
    },
    fail: () => dispatch(actions.fetchLiveError({ title: 'down' })),
    pressTop: () => {
      dispatch(actions.toggleFilterIsTop());
      return selectFilterIsTop(getState());
    },
    ids: (sportId = FOOTBALL) => getState().liveContainer.eventsIdsBySport[sportId],
    isLoading: () => selectLiveEventsIsLoading(getState(), { sportId: String(FOOTBALL) }),
    hasFailed: () => selectLiveHasFailed(getState()),
  };
};

it('clears the lists of live events when the filter changes, and ignores responses for the previous filter', () => {
  const { fetchLive, respond, fail, pressTop, ids, isLoading } = setUp();
  fetchLive(FOOTBALL, false);
  respond(FOOTBALL, false, 2, 1);
  expect(ids()).toEqual([2, 1]);

  expect(pressTop()).toBe(true);
  expect(isLoading()).toBe(true);
  fetchLive(FOOTBALL, true);
  fail();
  respond(FOOTBALL, false, 2, 1);
  expect(isLoading()).toBe(true);
  respond(FOOTBALL, true);
  expect(ids()).toEqual([]);
  expect(isLoading()).toBe(false);
});

it('lets the user reset a filter while its request is pending', () => {
  const { fetchLive, respond, pressTop, ids } = setUp();
  fetchLive(FOOTBALL, false);
  respond(FOOTBALL, false, 2, 1);
  expect([pressTop(), fetchLive(FOOTBALL, true) && pressTop()]).toEqual([true, false]);
  fetchLive(FOOTBALL, false);
  respond(FOOTBALL, true, 1);
  expect(ids()).toBeUndefined();
  respond(FOOTBALL, false, 2, 1);
  expect(ids()).toEqual([2, 1]);
});

it('accepts the response to the last request for each sport, even if it differs from the live menu’s filter', () => {
  const { fetchLive, respond, ids } = setUp();
  fetchLive(FOOTBALL, false);
  fetchLive(FOOTBALL, true);
  fetchLive(TENNIS, false);
  respond(FOOTBALL, false, 1);
  respond(FOOTBALL, true, 2);
  respond(TENNIS, false, 3);
  expect([ids(), ids(TENNIS)]).toEqual([[2], [3]]);
});

it('keeps the list of live events after a failure, and shows the error until a request succeeds', () => {
  const { fetchLive, respond, fail, ids, hasFailed } = setUp();
  fetchLive(FOOTBALL, false);
  respond(FOOTBALL, false, 1);
  fail();
  fetchLive(FOOTBALL, false);
  expect([ids(), hasFailed()]).toEqual([[1], true]);
  respond(FOOTBALL, false, 1);
  expect(hasFailed()).toBe(false);
});
