import { createSelector } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { selectFeatureFlags } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getEvents, selectAreTopEventsFlowing } from '@/sports-data/events/selectors';
import { isTopEntity } from '@/sports-data/events/utils/event-lists';
import { aggregateGenericSports } from '@/sports-data/grouping/generic-sports';
import { selectSports, selectSportsList, selectTopTagId } from '@/sports-data/reference/selectors';
import { selectTopEventsCurrentAt } from '@/sports-data/streams/selectors';
import { endedEventStatus } from '@/sports-data/vocabulary/event-status';
import { initialState, type TopEventsList } from './slice';

const selectSlice = (state: RootState) => state.mainPageProvider ?? initialState;

/** The test by which an event stands out. */
export const selectIsTopEvent = createSelector(
  [(state: RootState) => selectFeatureFlags(state).ENTITY_TAGS_ENABLED, selectTopTagId],
  (areTagsEnabled, topTagId) => (event: Event) =>
    areTagsEnabled ? isTopEntity(event, topTagId) : !!event.top,
);

export const selectBannersHost = (state: RootState) => selectSlice(state).banners.host;
export const selectBannersError = (state: RootState) => selectSlice(state).banners.fetchItems.error;
/** Until the first have come, and before they are asked for: their place is kept from the start. */
export const selectBannersLoading = (state: RootState) => {
  const { loading, loaded, error } = selectSlice(state).banners.fetchItems;
  return !loaded && (loading || !error);
};

/** Those that were due when the banners came. */
export const selectBannerItems = createSelector(
  [(state: RootState) => selectSlice(state).banners.items],
  (items) => {
    const now = Date.now();
    return items.filter(
      ({ activeFrom, activeTo }) =>
        !(activeFrom && Date.parse(activeFrom) > now) && !(activeTo && Date.parse(activeTo) < now),
    );
  },
);

/** Reads one of the lists of top events as it is to be shown. */
export const createTopEventsSelectors = (list: TopEventsList) => {
  const selectList = (state: RootState) => selectSlice(state)[list];

  /** By generic sport, and without events that are over. Stays the same while only odds and scores move. */
  const selectIdsBySport = createSelector(
    [
      (state: RootState) => selectList(state).eventsIdsBySport,
      getEvents,
      selectIsTopEvent,
      selectSports,
      (state: RootState) => selectFeatureFlags(state).GENERIC_SPORT_ENABLED,
    ],
    (idsBySport, events, isTopEvent, sports, areGenericSports) => {
      const isShown = (id: number) => {
        const event = events[id];
        return !!event && isTopEvent(event) && !endedEventStatus.includes(event.status);
      };
      const shown = Object.entries(idsBySport)
        .map(([sportId, ids]) => [sportId, ids.filter(isShown)] as const)
        .filter(([, ids]) => ids.length > 0);
      const shownBySport = Object.fromEntries(shown);
      return areGenericSports ? aggregateGenericSports(shownBySport, sports) : shownBySport;
    },
    { memoizeOptions: { resultEqualityCheck: isEqual } },
  );

  /** What the user chose while that has events, else the first that has; 0 without any. */
  const selectCurrentSportId = createSelector(
    [selectIdsBySport, (state: RootState) => selectList(state).currentSportId, selectSports],
    (idsBySport, chosenId, sports) => {
      const candidates = [chosenId, sports[chosenId]?.genericSportId];
      return candidates.find((id) => id && idsBySport[id]) || Number(Object.keys(idsBySport)[0] ?? 0);
    },
  );

  return {
    selectCurrentSportId,
    selectSports: createSelector([selectIdsBySport, selectSports], (idsBySport, sports) =>
      getValues(Object.keys(idsBySport), sports),
    ),
    selectEvents: createSelector(
      [selectIdsBySport, selectCurrentSportId, getEvents],
      (idsBySport, sportId, events) => getValues(idsBySport[sportId] ?? EMPTY_ARRAY, events),
    ),
    selectError: (state: RootState) => selectList(state).fetchItems.error,
    /** There is nothing to show yet. Without the sports of the reference data no event finds its place. */
    selectLoading: (state: RootState) => {
      if (selectCurrentSportId(state)) return false;
      const { loading, loaded, error } = selectList(state).fetchItems;
      return loading || (loaded ? selectSportsList(state).length === 0 : !error);
    },
  };
};

export const {
  selectCurrentSportId: selectUpcomingEventsCurrentSportId,
  selectSports: selectUpcomingEventsSports,
  selectEvents: selectUpcomingEvents,
  selectError: selectUpcomingEventsError,
  selectLoading: selectUpcomingEventsLoading,
} = createTopEventsSelectors('upcomingEvents');

export const selectHasMainPageFailed = (state: RootState) =>
  !!selectUpcomingEventsError(state) || !!selectBannersError(state);

/** Something is missing, or may be. Without the sports of the reference data more events would find no place either. */
export const selectIsMainPageIncomplete = (state: RootState) =>
  selectHasMainPageFailed(state) ||
  (selectUpcomingEventsCurrentSportId(state) === 0 && selectSportsList(state).length > 0);

const areShownAlone = (state: RootState) =>
  !selectAreTopEventsFlowing(state) && selectUpcomingEventsCurrentSportId(state) !== 0;

/** They are shown though neither a stream nor the last answer tells how they stand. */
export const selectUpcomingEventsAreOutdated = (state: RootState) =>
  areShownAlone(state) && !!selectUpcomingEventsError(state);

/** When the odds were last known to be current; nothing while the stream keeps them so. */
export const selectUpcomingEventsCurrentAt = (state: RootState) => {
  if (!areShownAlone(state)) return undefined;
  const { askedAt = 0 } = selectSlice(state).upcomingEvents.fetchItems;
  return Math.max(askedAt, selectTopEventsCurrentAt(state) ?? 0) || undefined;
};
