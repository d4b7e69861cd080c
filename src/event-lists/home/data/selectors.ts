import { createSelector } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { selectFeatureFlags } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getEvents, selectIsTopEventsStreamOpen } from '@/sports-data/events/selectors';
import { isTopEntity } from '@/sports-data/events/utils/event-lists';
import { aggregateGenericSports } from '@/sports-data/grouping/generic-sports';
import { selectSports, selectSportsList, selectTopTagId } from '@/sports-data/reference/selectors';
import { selectTopEventsCurrentAt } from '@/sports-data/streams/selectors';
import { endedEventStatus } from '@/sports-data/vocabulary/event-status';
import { initialState, type TopEventsList } from './slice';

const selectSlice = (state: RootState) => state.mainPageProvider ?? initialState;

/**
 * Returns a function that tells whether the server has marked an event as a top event. The home page only shows top
 * events.
 */
export const selectIsTopEvent = createSelector(
  [(state: RootState) => selectFeatureFlags(state).ENTITY_TAGS_ENABLED, selectTopTagId],
  (areTagsEnabled, topTagId) => (event: Event) =>
    areTagsEnabled ? isTopEntity(event, topTagId) : !!event.top,
);

export const selectBannersHost = (state: RootState) => selectSlice(state).banners.host;
export const selectBannersError = (state: RootState) => selectSlice(state).banners.fetchItems.error;
/**
 * True while the first banners are loading, and before they are requested. The home page reserves room for them
 * meanwhile.
 */
export const selectBannersLoading = (state: RootState) => {
  const { loading, loaded, error } = selectSlice(state).banners.fetchItems;
  return !loaded && (loading || !error);
};

/** Selects the banners that are currently active. Their dates are only checked when new banners have loaded. */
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

/**
 * Creates the selectors for a list of events that the server has marked as important ("top"). There are three such
 * lists: all of these events, only the live ones, and only the upcoming ones.
 */
export const createTopEventsSelectors = (list: TopEventsList) => {
  const selectList = (state: RootState) => selectSlice(state)[list];

  /**
   * Selects the ids of events that haven't ended, by sport. Returns the same object while only odds and scores change.
   */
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

  /**
   * Selects the sport that the user has chosen if it has events, otherwise the first sport with events. 0 if there is
   * none.
   */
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
    /** True while the list is empty because the events or the names of their sports are still loading. */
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

const selectEventsRequest = (state: RootState) => selectSlice(state).upcomingEvents.fetchItems;

export const selectIsMainPageRefreshing = (state: RootState) => selectEventsRequest(state).refreshLoading;

/** True until the first request for the home page's events has succeeded or failed. */
export const selectIsMainPageUnanswered = (state: RootState) => {
  const { loaded, error } = selectEventsRequest(state);
  return !loaded && !error;
};

export const selectHasMainPageFailed = (state: RootState) =>
  !!selectUpcomingEventsError(state) || !!selectBannersError(state);

/**
 * True if the home page's banners or events failed to load, or if the page has no events although the list of sports
 * has loaded. The app needs this list to group events by sport.
 */
export const selectIsMainPageIncomplete = (state: RootState) =>
  selectHasMainPageFailed(state) ||
  (selectUpcomingEventsCurrentSportId(state) === 0 && selectSportsList(state).length > 0);

/** True if the home page shows events while the stream that updates them isn't open. */
const areShownWithoutStream = (state: RootState) =>
  !selectIsTopEventsStreamOpen(state) && selectUpcomingEventsCurrentSportId(state) !== 0;

/**
 * True if the home page shows odds that may be outdated, because the stream of updates isn't open and the last request
 * for events failed.
 */
export const selectUpcomingEventsAreOutdated = (state: RootState) =>
  areShownWithoutStream(state) && !!selectUpcomingEventsError(state);

/**
 * Selects when the home page's odds were last up to date: when the last successful request was sent, or when the stream
 * of updates was closed. Undefined while this stream is open.
 */
export const selectUpcomingEventsCurrentAt = (state: RootState) => {
  if (!areShownWithoutStream(state)) return undefined;
  const { requestedAt = 0 } = selectSlice(state).upcomingEvents.fetchItems;
  return Math.max(requestedAt, selectTopEventsCurrentAt(state) ?? 0) || undefined;
};
