import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { EventResult } from '@/api/models/results';
import { getValues, type RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { CompletionStatus } from '@/core/wire';
import { getLinkedEventsIds } from '@/sports-data/events/utils/linked-events';
import { getCompetitorLogos } from '@/sports-data/logos/selectors';
import { enrichEvent } from '@/sports-data/logos/unused-enrich-event';
import { toChampionshipOptions } from '../grouping';
import {
  selectEntries,
  selectEventResultsFilterCompletionStatus,
  selectEventResultsListFilters,
  selectEventResultsPage1,
  selectGroupedEventResults,
  selectIsEventResultsNextPageLoading,
  selectSlice,
} from './selectors';
import { EVENT_RESULTS_LIST_FILTERS } from './slice';

const selectList = (state: RootState) => selectSlice(state).list;

const selectEventResultsPage1Number = (state: RootState) => selectList(state).page1Number;
const selectEventResultsPage2Number = (state: RootState) => selectList(state).page2Number;
const selectEventResultsBeforePageEventIds = (state: RootState) => selectList(state).before.eventResultsIds;
const selectHasBeforeEventIds = (state: RootState) => selectEventResultsBeforePageEventIds(state).length > 0;
const selectEventResultsPage1EventIds = (state: RootState) => selectList(state).page1.eventResultsIds;
const selectEventResultsPage2EventIds = (state: RootState) => selectList(state).page2.eventResultsIds;
const selectEventResultsPrevPageKey = (state: RootState) => selectList(state).page1.paginationKeyBackward;
const selectIsEventResultsPrevPageLoading = (state: RootState) => selectEventResultsPage1(state).loading;
const selectIsEventResultsEventListLoading = (state: RootState) =>
  selectIsEventResultsPrevPageLoading(state) || selectIsEventResultsNextPageLoading(state);
const selectIsEventResultsEventListPolling = (state: RootState) =>
  selectList(state).page1.polling || selectList(state).page2.polling;

/** True until the app has loaded the result of at least one match. */
const selectIsEventListEmpty = (state: RootState) => Object.keys(selectEntries(state)).length === 0;
const selectIsEventListFilterUsed = (state: RootState) =>
  !isEqual(selectEventResultsListFilters(state), EVENT_RESULTS_LIST_FILTERS);
const selectEventResultsFilterIsLive = (state: RootState) =>
  selectEventResultsFilterCompletionStatus(state) === CompletionStatus.Live;
const selectEventResultsFilterTournamentId = (state: RootState) =>
  selectEventResultsListFilters(state).tournamentIds?.[0];
const selectEventResultsTournamentsOptions = createSelector(
  [selectGroupedEventResults],
  toChampionshipOptions,
);

const selectEventResultsFetchItems = (state: RootState) => selectSlice(state).fetchItems;
const selectEventResultById = (state: RootState, id: number) => selectEntries(state)[id];
const selectEventResultFetchItem = (state: RootState, id: number) =>
  selectSlice(state).fetchItem[id] ?? requestInitialState;
const selectEventResultWithLogo = createSelector([selectEventResultById, getCompetitorLogos], enrichEvent);

const selectLinkedEventResults = (state: RootState) => selectSlice(state).linkedEvents;
const selectLinkedEventResultsByEvent = createSelector(
  [selectLinkedEventResults, (_: RootState, result: Pick<EventResult, 'linkedEvents'>) => result],
  (linked, result) => getValues(getLinkedEventsIds([result]), linked),
);

/** @kept Not used by this app, but by other apps that share this code and show more details of the results. */
export {
  selectEventResultById,
  selectEventResultFetchItem,
  selectEventResultsBeforePageEventIds,
  selectEventResultsFetchItems,
  selectEventResultsFilterIsLive,
  selectEventResultsFilterTournamentId,
  selectEventResultsPage1EventIds,
  selectEventResultsPage1Number,
  selectEventResultsPage2EventIds,
  selectEventResultsPage2Number,
  selectEventResultsPrevPageKey,
  selectEventResultsTournamentsOptions,
  selectEventResultWithLogo,
  selectHasBeforeEventIds,
  selectIsEventListEmpty,
  selectIsEventListFilterUsed,
  selectIsEventResultsEventListLoading,
  selectIsEventResultsEventListPolling,
  selectIsEventResultsPrevPageLoading,
  selectLinkedEventResults,
  selectLinkedEventResultsByEvent,
};
