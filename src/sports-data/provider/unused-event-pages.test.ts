import { configProviderActions } from '@/core/config';
import { eventsProviderActions as actions } from '../events/store/slice';
import { type EventListFilters, emptyEventListPage } from '../events/store/unused-list-state';
import { getEventList, getHasNextPage, getIsEventListLoading } from '../unused-event-pages/page-selectors';
import { getEventListV2 } from '../unused-event-pages/selectors';
import { buildRequest } from '../unused-event-pages/workflow';
import { createEvent, startEvents } from './testing/server';

const listKey = 'results';
const load = { listKey, request: {} };

/** Starts a simulated server that sends events in pages of two. The key of a page is the id of its first event. */
const start = async (count = 12) => {
  const events = startEvents();
  const { dispatch, state } = events;
  const getEventsV2 = jest.fn(async ({ pageKey }: { pageKey?: string }) => {
    const first = Number(pageKey ?? 0);
    const items = [first, first + 1].map((id) => createEvent({ id }));
    return {
      data: {
        items,
        paginationKeyBackward: first > 0 ? String(first - 2) : undefined,
        paginationKeyForward: first + 2 < count ? String(first + 2) : undefined,
      },
      headers: {},
    };
  });
  Object.assign(events.api, { getEventsV2 });
  await dispatch(
    configProviderActions.setConfig({ config: { FEATURE_FLAGS: { NEW_EVENTS_ENDPOINT: true } } }),
  );
  await dispatch(actions.setEventListInfo({ listKey, config: { live: false } }));
  const list = () => state().eventsProvider.lists[listKey];
  return {
    ...events,
    getEventsV2,
    list,
    ids: () => getEventList(state(), listKey).map(({ id }) => id),
    window: () => [list()?.page1, list()?.page2].map((page) => page?.eventIds),
  };
};

it('loads a long list of events page by page, in both directions', async () => {
  const { dispatch, ids, window, list, state } = await start();
  await dispatch(actions.fetchEventList(load));
  expect(window()).toEqual([
    [0, 1],
    [2, 3],
  ]);
  expect([list()?.page1.paginationKeyBackward, getHasNextPage(state(), listKey)]).toEqual([undefined, true]);
  for (let page = 0; page < 3; page++) await dispatch(actions.fetchEventListNextPage(load));
  expect(window()).toEqual([
    [6, 7],
    [8, 9],
  ]);
  expect(ids()).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);

  await dispatch(actions.fetchEventListPrevPage(load));
  expect(window()).toEqual([
    [4, 5],
    [6, 7],
  ]);
  expect(ids()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);

  await dispatch(actions.scrollUp({ ...load, pageNumber: 1 }));
  expect(window()).toEqual([
    [2, 3],
    [4, 5],
  ]);
  expect(ids()).toEqual([0, 1, 2, 3, 4, 5]);
  expect(getEventListV2(state(), listKey)).toEqual(getEventList(state(), listKey));
  expect(list()).toMatchObject({ page1Number: 1, page2Number: 2 });
  expect(list()?.inactivePages).toHaveLength(1);
});

it('keeps unchanged pages of events during an update', async () => {
  const { dispatch, list, getEventsV2, ids } = await start(4);
  await dispatch(actions.fetchEventList(load));
  const before = list();
  await dispatch(actions.pollEventList(load));
  expect(list()).toEqual(before);
  getEventsV2.mockResolvedValue({ data: { items: [createEvent({ id: 3 })] }, headers: {} } as never);
  await dispatch(actions.pollEventList(load));
  expect(ids()).toEqual([3]);
});

it('stops at the last page of events, and returns to the old position if a request fails', async () => {
  const { dispatch, list, state, getEventsV2 } = await start(6);
  await dispatch(actions.fetchEventList(load));
  getEventsV2.mockRejectedValueOnce(new Error('down'));
  await dispatch(actions.fetchEventListNextPage(load));
  expect(list()).toMatchObject({ page1Number: 0, page2Number: 1 });
  for (let page = 0; page < 3; page++) await dispatch(actions.fetchEventListNextPage(load));
  expect(list()).toMatchObject({ page1Number: 1, page2Number: 2 });
  expect(getIsEventListLoading(state(), listKey)).toBe(false);
});

it('loads the right page after two quick scrolls in opposite directions', async () => {
  const { dispatch, list, window, state } = await start();
  await dispatch(actions.fetchEventList(load));
  await dispatch(actions.fetchEventListNextPage(load));
  void dispatch(actions.fetchEventListNextPage(load));
  void dispatch(actions.fetchEventListNextPage(load));
  await dispatch(actions.fetchEventListPrevPage(load));
  expect(window()).toEqual([
    [0, 1],
    [2, 3],
  ]);
  expect(list()).toMatchObject({ page1Number: 0, page2Number: 1 });
  expect(getIsEventListLoading(state(), listKey)).toBe(false);
});

it('ignores actions for a list of events that does not exist', async () => {
  const { dispatch, state, getEventsV2 } = await start();
  await dispatch(actions.removeEventListInfo({ listKey }));
  await dispatch(actions.fetchEventList(load));
  expect(state().eventsProvider.lists).toEqual({});
  expect(getEventsV2).not.toHaveBeenCalled();
});

describe('the period of a list', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 16, 10) }));
  afterEach(() => jest.useRealTimers());

  const requestEvents = (period: EventListFilters['period'], config = {}) => {
    const pages = { page1: emptyEventListPage, page2: emptyEventListPage, before: emptyEventListPage };
    const list = { ...pages, config, filters: { period }, inactivePages: [], page1Number: 0, page2Number: 1 };
    const { scheduledFrom, scheduledTo } = buildRequest(list, {});
    return [scheduledFrom, scheduledTo].map((date) => date && String(date).slice(5, 19));
  };

  it.each([
    [6, ['05-16T10:00:00', '05-16T16:00:00']],
    [-6, ['05-16T04:00:00', '05-16T10:00:00']],
    ['1-day', ['05-17T00:00:00', '05-17T23:59:59']],
    ['-', ['05-16T00:00:00', '05-16T23:59:59']],
    ['all', [undefined, undefined]],
    [undefined, [undefined, undefined]],
  ])('for the filter %p is %p', (period, dates) => {
    expect(requestEvents(period)).toEqual(dates);
  });

  it('begins now if the list requires that, unless the user has selected a period', () => {
    expect(requestEvents(undefined, { scheduledFromNow: true })).toEqual(['05-16T10:00:00', undefined]);
    expect(requestEvents(-6, { scheduledFromNow: true })[0]).toBe('05-16T04:00:00');
  });
});
