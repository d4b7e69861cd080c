import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { Bet, BetsStatisticsItem } from '@/api/models/bets';
import type { ItemList, OffsetPage } from '@/api/models/lists';
import { type PayloadAction, toIdsArray, toIdsMap } from '@/core/store';
import { BetStatus } from '@/core/wire';
import type { BetsRequest, FetchBetsPayload } from '../requests';
import { type BetsHistoryState, FIRST_PAGE, initialState } from '../state';

/**
 * Field by field: a new record would count as another page to ask for, and after a failure that would ask without end.
 */
const setFirstPage = ({ pagination }: BetsHistoryState) => {
  pagination.limit = FIRST_PAGE.limit;
  pagination.offset = FIRST_PAGE.offset;
};

/** Empties the list and begins with its first page. */
export const restartPaging = (state: BetsHistoryState) => {
  setFirstPage(state);
  state.data.bets.sortedIds = [];
  state.data.bets.hasMore = false;
};

interface Answer {
  reqData: BetsRequest;
  resData: OffsetPage<Bet>;
}

const listPage = (state: BetsHistoryState, { reqData, resData }: Answer) => {
  const { bets } = state.data;
  const { collapsedBetsData } = state.layout;
  const ids = toIdsArray(resData.items);
  // The first page begins the list: new bets come to its top, and those that have left it go.
  const listed = reqData.offset === 0 ? [] : bets.sortedIds;
  const merged = [...new Set([...listed, ...ids])];
  if (collapsedBetsData.isCollapsedAll) collapsedBetsData.collapsedList = merged;
  bets.sortedIds = merged;
  bets.hasMore = resData.hasMore;
};

export const pageReducers = {
  fetchHistoryBetsPage: (
    { data }: BetsHistoryState,
    _: PayloadAction<{ requestData?: BetsRequest } | undefined>,
  ) => startRequest(data.bets.fetchItems),
  /** Answers a pull. The list stays until the answer is there. */
  refreshHistoryBetsPage: (state: BetsHistoryState) => {
    state.data.bets.fetchItems.refreshLoading = true;
    state.data.bets.fetchItems.error = null;
    setFirstPage(state);
  },
  fetchHistoryBetsPageSuccess: (state: BetsHistoryState, { payload }: PayloadAction<Answer>) => {
    endRequest(state.data.bets.fetchItems);
    listPage(state, payload);
  },
  /** What is listed stays. The page is asked for again until it is there. */
  fetchHistoryBetsPageError: (state: BetsHistoryState, { payload }: PayloadAction<ErrorPayload>) => {
    const { pagination, data } = state;
    endRequest(data.bets.fetchItems, payload);
    // A pull has gone back to the first page, and its late answer would cut the list under the user's finger.
    const lastListed = Math.max(data.bets.sortedIds.length - 1, 0);
    const lastPage = lastListed - (lastListed % pagination.limit);
    pagination.offset = Math.max(pagination.offset, lastPage);
  },
  setPagination: (
    state: BetsHistoryState,
    { payload }: PayloadAction<Partial<BetsHistoryState['pagination']>>,
  ) => {
    Object.assign(state.pagination, payload);
    // Known again with this page's answer. The end of the list may be reached once more before it is asked for.
    state.data.bets.hasMore = false;
  },

  /** Brings what is listed up to date without a word, unless a page is on its way. */
  renewHistoryBets: () => {},
  /** The same with the statistics, when nothing has happened that the server may be behind with. */
  followHistoryBets: () => {},
  renewHistoryBetsSuccess: (state: BetsHistoryState, { payload }: PayloadAction<Answer>) =>
    listPage(state, payload),

  /** Until there is an answer it is known that the last one is missing. */
  fetchBets: ({ bets }: BetsHistoryState, _: PayloadAction<FetchBetsPayload>) => {
    bets.fetchItems.loading = true;
  },
  fetchBetsSuccess: (
    { bets }: BetsHistoryState,
    { payload }: PayloadAction<{ resData: OffsetPage<Bet> }>,
  ) => {
    // An answer from before the sale comes late: a sold bet never runs again.
    const isOld = ({ id, status }: Bet) =>
      status === BetStatus.Current && bets.entries[id]?.status === BetStatus.Sold;
    Object.assign(bets.entries, toIdsMap(payload.resData.items.filter((bet) => !isOld(bet))));
    endRequest(bets.fetchItems);
  },
  fetchBetsError: ({ bets }: BetsHistoryState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(bets.fetchItems, payload),

  fetchBetsStatistics: ({ data }: BetsHistoryState) => startRequest(data.betsStatistics.fetchItem),
  /** Without a word, unless they are on their way. */
  renewBetsStatistics: () => {},
  fetchBetsStatisticsSuccess: (
    { data }: BetsHistoryState,
    { payload }: PayloadAction<ItemList<BetsStatisticsItem>>,
  ) => {
    data.betsStatistics.statisticsList = payload;
    endRequest(data.betsStatistics.fetchItem);
  },
  fetchBetsStatisticsError: ({ data }: BetsHistoryState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.betsStatistics.fetchItem, payload),

  deleteBets: ({ bets }: BetsHistoryState) => startRequest(bets.deleteItems),
  deleteBetsSuccess: (state: BetsHistoryState) => {
    const { dates, datePickerRange, betsTypes } = initialState.filters;
    Object.assign(state.filters, { dates, datePickerRange, betsTypes });
    state.layout.selectedDatePeriod = null;
    endRequest(state.bets.deleteItems);
    restartPaging(state);
  },
  deleteBetsError: ({ bets }: BetsHistoryState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(bets.deleteItems, payload),
};
