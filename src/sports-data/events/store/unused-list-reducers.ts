import type { PayloadAction } from '@reduxjs/toolkit';
import { toIdsArray } from '@/core/store/lists';
import { isEqual } from '@/core/utils/is-equal';
import {
  type EventListFilters,
  type EventListPage,
  type EventListRequest,
  type EventListState,
  emptyEventListPage,
  eventListDefaultFilters,
  type LoadedPage,
} from './unused-list-state';

interface Lists {
  lists: Record<string, EventListState>;
}

interface OfList {
  listKey: string;
}
type Request = OfList & { request: EventListRequest };
/**
 * An event list shows two neighbouring pages. This response contains one of them. If the user has scrolled to other
 * pages since the request, the page numbers in the store have changed, and the response is ignored.
 */
type LoadedNeighbour = OfList & LoadedPage & { page1Number: number; page2Number: number };
type LoadedWindow = OfList & { page1: LoadedPage & { pageNumber: number }; page2?: LoadedPage };

/** Creates a reducer that changes a list of events. The reducer does nothing if the store doesn't contain the list. */
const changeList =
  <Payload extends OfList>(change: (list: EventListState, payload: Payload) => void) =>
  ({ lists }: Lists, { payload }: PayloadAction<Payload>) => {
    const list = lists[payload.listKey];
    if (list) change(list, payload);
  };

const createPage = ({ reqData, resData }: LoadedPage): EventListPage => ({
  ...emptyEventListPage,
  eventIds: toIdsArray(resData.items),
  paginationKeyBackward: resData.paginationKeyBackward,
  paginationKeyForward: resData.paginationKeyForward,
  paginationKey: reqData.pageKey,
  paginationKeyDirection: reqData.pageKeyDirection,
});

const without = (ids: readonly number[], ...others: (readonly number[])[]) => {
  const excluded = new Set(others.flat());
  return ids.filter((id) => !excluded.has(id));
};

const mark = (list: EventListState, marks: Pick<EventListPage, 'loading' | 'polling'>) => {
  Object.assign(list.page1, marks);
  Object.assign(list.page2, marks);
};
const idle = { loading: false, polling: false };

const top = { before: emptyEventListPage, inactivePages: [], page1Number: 0, page2Number: 1 };

const moveWindow = (list: EventListState, step: 1 | -1) => {
  list.page1Number += step;
  list.page2Number += step;
};

const replacePage = (page: EventListPage, loaded: LoadedPage, eventIds: number[]): EventListPage =>
  isEqual(eventIds, page.eventIds) ? page : { ...createPage(loaded), eventIds };

/** @kept Not used by this app, but by other apps that share this code and load event lists page by page. */
export const listReducers = {
  setEventListInfo: (
    { lists }: Lists,
    { payload }: PayloadAction<OfList & { config: EventListRequest; filters?: EventListFilters }>,
  ) => {
    lists[payload.listKey] = {
      config: payload.config,
      filters: payload.filters ?? eventListDefaultFilters,
      ...top,
      page1: emptyEventListPage,
      page2: emptyEventListPage,
    };
  },
  removeEventListInfo: ({ lists }: Lists, { payload }: PayloadAction<OfList>) => {
    delete lists[payload.listKey];
  },
  /** Only stores the filters. The caller must then load the list again. */
  updateFilters: changeList<OfList & { filters: EventListFilters }>((list, { filters }) => {
    Object.assign(list.filters, filters);
  }),
  resetFilters: changeList<OfList>((list) => {
    list.filters = eventListDefaultFilters;
  }),

  /** Loads the first two pages of an event list. */
  fetchEventList: changeList<Request>((list) => {
    const page = { ...emptyEventListPage, loading: true };
    Object.assign(list, { ...top, page1: page, page2: page });
  }),
  fetchEventListSuccess: changeList<LoadedWindow>((list, { page1, page2 }) => {
    list.page1 = createPage(page1);
    list.page2 = page2 ? createPage(page2) : emptyEventListPage;
  }),
  fetchEventListError: changeList<OfList>((list) => {
    Object.assign(list, { page1: emptyEventListPage, page2: emptyEventListPage });
  }),
  resetEventListScroll: changeList<OfList>((list) => {
    list.page1 = { ...emptyEventListPage, eventIds: list.before.eventIds };
    list.page2 = emptyEventListPage;
    Object.assign(list, top);
  }),

  /**
   * Loads the next page of an event list when the user scrolls down. If the user has just scrolled up and the previous
   * page is still loading, that page isn't added to the list. The app requests it again when the user returns to it.
   */
  fetchEventListNextPage: changeList<Request>((list) => {
    if (list.page2.loading || !list.page2.paginationKeyForward) return;
    if (list.page1.loading) moveWindow(list, 1);
    Object.assign(list.page1, idle);
    Object.assign(list.page2, { loading: true, polling: false });
    moveWindow(list, 1);
  }),
  fetchEventListNextSuccess: changeList<LoadedNeighbour>((list, payload) => {
    const { before, inactivePages, page1, page2 } = list;
    const isAwaited = page2.loading && payload.page2Number === list.page2Number;
    page2.loading = false;
    if (!isAwaited) return;
    const next = createPage(payload);
    const kept = without(page2.eventIds, next.eventIds);
    before.eventIds = without([...before.eventIds, ...page1.eventIds], next.eventIds, kept);
    inactivePages.push(page1);
    list.page1 = { ...page2, ...idle, eventIds: kept };
    list.page2 = next;
  }),
  fetchEventListNextError: changeList<OfList>((list) => {
    list.page2.loading = false;
    moveWindow(list, -1);
  }),

  /**
   * Loads the previous page of an event list when the user scrolls up. If the user has just scrolled down and the next
   * page is still loading, that page isn't added to the list. The app requests it again when the user returns to it.
   */
  fetchEventListPrevPage: changeList<Request>((list) => {
    if (list.page1.loading || !list.page1.paginationKeyBackward) return;
    if (list.page2.loading) moveWindow(list, -1);
    Object.assign(list.page2, idle);
    Object.assign(list.page1, { loading: true, polling: false });
    moveWindow(list, -1);
  }),
  fetchEventListPrevPageSuccess: changeList<LoadedNeighbour>((list, payload) => {
    const { before, inactivePages, page1 } = list;
    const isAwaited = page1.loading && payload.page1Number === list.page1Number;
    page1.loading = false;
    if (!isAwaited) return;
    if (before.eventIds.length === 0) {
      moveWindow(list, 1);
      return;
    }
    const previous = createPage(payload);
    const kept = without(page1.eventIds, previous.eventIds);
    before.eventIds = previous.paginationKeyBackward ? without(before.eventIds, kept, previous.eventIds) : [];
    inactivePages.pop();
    list.page2 = { ...page1, ...idle, eventIds: kept };
    list.page1 = previous;
  }),
  fetchEventListPrevPageError: changeList<OfList>((list) => {
    list.page1.loading = false;
    moveWindow(list, 1);
  }),

  /**
   * Loads a page of an event list again when the user scrolls back to it, because events may have been added or
   * removed.
   */
  scrollUp: changeList<Request & { pageNumber: number }>((list, { pageNumber }) => {
    if (!list.inactivePages[pageNumber]) return;
    mark(list, { loading: true, polling: false });
    Object.assign(list, { page1Number: pageNumber, page2Number: pageNumber + 1 });
  }),
  scrollUpSuccess: changeList<LoadedWindow>((list, { page1, page2 }) => {
    const { pageNumber } = page1;
    Object.assign(list, { page1Number: pageNumber, page2Number: pageNumber + 1 });
    list.page1 = createPage(page1);
    list.page2 = page2 ? createPage(page2) : emptyEventListPage;
    list.inactivePages.splice(pageNumber);
    const above = list.inactivePages.flatMap(({ eventIds }) => eventIds);
    list.before.eventIds = without(above, list.page1.eventIds, list.page2.eventIds);
  }),
  scrollUpError: changeList<OfList>((list) => mark(list, idle)),

  /** Loads the visible pages of an event list again, because events may have been added or removed. */
  pollEventList: changeList<Request>((list) => {
    list.page1.polling = true;
    list.page2.polling = true;
  }),
  pollEventListSuccess: changeList<LoadedWindow>((list, { page1, page2 }) => {
    const isAwaited = list.page1.polling && page1.pageNumber === list.page1Number;
    list.page1.polling = false;
    list.page2.polling = false;
    if (!isAwaited) return;
    const ids1 = toIdsArray(page1.resData.items);
    const ids2 = without(toIdsArray(page2?.resData.items ?? []), ids1);
    list.page1 = replacePage(list.page1, page1, ids1);
    list.page2 = page2 ? replacePage(list.page2, page2, ids2) : emptyEventListPage;
    const above = without(list.before.eventIds, ids1, ids2);
    if (above.length < list.before.eventIds.length) list.before.eventIds = above;
  }),
  pollEventListError: changeList<OfList>((list) => {
    list.page1.polling = false;
    list.page2.polling = false;
  }),
};
