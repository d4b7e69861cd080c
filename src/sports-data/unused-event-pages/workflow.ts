import type { UnknownAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';
import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { call, put, race, select, take, takeEvery } from '@/core/store/effects';
import { PaginationKeyDirection } from '@/core/wire';
import type { EventsRequest } from '../events/requests/events-request';
import { eventsProviderActions as actions } from '../events/store/slice';
import type {
  EventListFilters,
  EventListRequest,
  EventListState,
  LoadedPage,
} from '../events/store/unused-list-state';
import { fetchLinkedEventsIfRequested, requestEvents } from '../events/workflows/fetch-events';

const getPeriod = (period: EventListFilters['period']) => {
  const now = dayjs();
  if (typeof period === 'number' && period !== 0) {
    const other = now.add(period, 'hour');
    return period > 0 ? [now, other] : [other, now];
  }
  if (typeof period !== 'string') return undefined;
  const day = now.add(Number(period.split('-')[0]), 'day');
  return day.isValid() ? [day.startOf('day'), day.endOf('day')] : undefined;
};

/**
 * @kept Not used by this app, but by other apps that share this code and load event lists page by page. Returns the
 * request for the first page of a list.
 */
export const buildRequest = (list: EventListState, listRequest: EventListRequest): EventsRequest => {
  const { period, ...filters } = list.filters;
  const { scheduledFromNow, scheduledToNow, ...request } = { ...list.config, ...listRequest, ...filters };
  const now = dayjs();
  const [from, to] = getPeriod(period) ?? [scheduledFromNow && now, scheduledToNow && now];
  return {
    ...request,
    ...(from && { scheduledFrom: from.format(DATE_FORMAT) }),
    ...(to && { scheduledTo: to.format(DATE_FORMAT) }),
    pageKey: undefined,
  };
};

const { Forward, Backward } = PaginationKeyDirection;

interface LoadPayload {
  listKey: string;
  request: EventListRequest;
  /** The page of the event list to load again when the user scrolls back up to it. The first page is 0. */
  pageNumber?: number;
}

/**
 * Loads one or two pages of an event list. Returns the action that stores them, or undefined if there is no such page.
 */
type Load = (
  list: EventListState,
  payload: LoadPayload,
) => Generator<unknown, UnknownAction | undefined, never>;

const selectList = (state: RootState, listKey: string) => state.eventsProvider.lists[listKey];

/**
 * Loads a page of an event list and stores its events. The caller then adds their ids to the list, which must only
 * contain ids of stored events.
 */
function* fetchPage(
  request: EventsRequest,
  key: LoadedPage['reqData'],
): Generator<unknown, LoadedPage, never> {
  const includeSubsports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  const asked = { includeSubsports, ...request, ...key };
  const { resData, sequence } = yield* call(requestEvents, asked, { includeSubsports });
  yield put(actions.eventsLoaded({ resData, sequence }));
  yield call(fetchLinkedEventsIfRequested, resData.items, true);
  return { reqData: key, resData };
}

/**
 * Loads two consecutive pages of an event list, starting with the page that has this `key`. Without a key, starts at
 * the beginning of the list.
 */
function* fetchWindow(request: EventsRequest, key: LoadedPage['reqData'] = {}) {
  const page1 = yield* call(fetchPage, request, key);
  const { paginationKeyForward: pageKey, paginationKeyBackward } = page1.resData;
  const page2: LoadedPage | undefined = pageKey
    ? yield* call(fetchPage, request, { pageKey, pageKeyDirection: Forward })
    : undefined;
  const isFirst = !paginationKeyBackward;
  // Don't store a pagination key for the first page of the list. When the app loads this page again without a key, it
  // also gets the events that were added at the top since.
  return { page1: isFirst ? { ...page1, reqData: {} } : page1, page2, isFirst };
}

const loadFirstPages: Load = function* (list, { listKey, request }) {
  const { page1, page2 } = yield* call(fetchWindow, buildRequest(list, request));
  return actions.fetchEventListSuccess({ listKey, page1: { ...page1, pageNumber: 0 }, page2 });
};

const loadNextPage: Load = function* (list, { listKey, request }) {
  const { page1Number, page2Number } = list;
  const pageKey = list.page2.paginationKeyForward;
  if (!pageKey) return undefined;
  const key = { pageKey, pageKeyDirection: Forward };
  const page = yield* call(fetchPage, buildRequest(list, request), key);
  return actions.fetchEventListNextSuccess({ ...page, listKey, page1Number, page2Number });
};

const loadPrevPage: Load = function* (list, { listKey, request }) {
  const { page1Number, page2Number } = list;
  const pageKey = list.page1.paginationKeyBackward;
  if (!pageKey) return undefined;
  const key = { pageKey, pageKeyDirection: Backward };
  const page = yield* call(fetchPage, buildRequest(list, request), key);
  const reqData = page.resData.paginationKeyBackward ? key : {};
  return actions.fetchEventListPrevPageSuccess({ ...page, reqData, listKey, page1Number, page2Number });
};

const loadWindowAgain: Load = function* (list, { listKey, request }) {
  const { page1Number: pageNumber, page1: shown } = list;
  const key = { pageKey: shown.paginationKey, pageKeyDirection: shown.paginationKeyDirection };
  const { page1, page2 } = yield* call(fetchWindow, buildRequest(list, request), key);
  return actions.pollEventListSuccess({ listKey, page1: { ...page1, pageNumber }, page2 });
};

const loadPageAbove: Load = function* (list, { listKey, request, pageNumber = 0 }) {
  const above = list.inactivePages[pageNumber];
  if (!above) return undefined;
  const key = { pageKey: above.paginationKey, pageKeyDirection: Forward };
  const { page1, page2, isFirst } = yield* call(fetchWindow, buildRequest(list, request), key);
  return actions.scrollUpSuccess({
    listKey,
    page1: { ...page1, pageNumber: isFirst ? 0 : pageNumber },
    page2,
  });
};

interface ListAction {
  type: string;
  payload?: LoadPayload;
}

/**
 * Runs `load` for each action of the given type. The running `load` is cancelled by a later action of this type for the
 * same list, and by `fetchEventList`, which loads the list again from its first page.
 */
const watchLoad = (
  type: string,
  load: Load,
  createFailure: (payload: { listKey: string }) => UnknownAction,
) =>
  takeEvery(type, function* ({ payload }: { type: string; payload: LoadPayload }) {
    const { listKey } = payload;
    const list = yield* select(selectList, listKey);
    if (!list) return;
    const endsLoad = (action: ListAction) =>
      action.payload?.listKey === listKey && [type, actions.fetchEventList.type].includes(action.type);
    try {
      const { loaded } = yield* race({
        loaded: call(load, list, payload),
        overtaken: take(endsLoad),
      });
      if (loaded) yield put(loaded);
    } catch (error) {
      yield put(actions.fetchEventsError(getErrorOrUnknown(error)));
      yield put(createFailure({ listKey }));
    }
  });

/**
 * @kept Not used by this app, but by other apps that share this code. Loads event lists page by page, for example the
 * next page after the action `fetchEventListNextPage`.
 */
export function* watchEventPages() {
  yield watchLoad(actions.fetchEventList.type, loadFirstPages, actions.fetchEventListError);
  yield watchLoad(actions.fetchEventListNextPage.type, loadNextPage, actions.fetchEventListNextError);
  yield watchLoad(actions.fetchEventListPrevPage.type, loadPrevPage, actions.fetchEventListPrevPageError);
  yield watchLoad(actions.pollEventList.type, loadWindowAgain, actions.pollEventListError);
  yield watchLoad(actions.scrollUp.type, loadPageAbove, actions.scrollUpError);
}
