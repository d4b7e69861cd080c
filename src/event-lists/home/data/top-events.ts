import { createSelector } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import type { RootState } from '@/core/store';
import { isTopEntity } from '@/sports-data/events/utils/event-lists';
import { enrichEvent } from '@/sports-data/logos/enrich-event';
import { getCompetitorLogos } from '@/sports-data/logos/selectors';
import { selectTopTagId } from '@/sports-data/reference/selectors';
import {
  createTopEventsSelectors,
  selectUpcomingEvents,
  selectUpcomingEventsCurrentSportId,
} from './selectors';

// The home page shows live and other top events in one list. These tell them apart.

/** @kept */
export const {
  selectCurrentSportId: selectTopLiveEventCurrentSportId,
  selectSports: selectTopLiveEventsSports,
  selectEvents: selectTopLiveEvents,
  selectLoading: selectTopLiveEventsLoading,
} = createTopEventsSelectors('topLiveEvents');

/** @kept */
export const {
  selectCurrentSportId: selectTopLineEventsCurrentSportId,
  selectSports: selectTopLineEventsSports,
  selectEvents: selectTopLineEvents,
  selectLoading: selectTopLineEventsLoading,
} = createTopEventsSelectors('topLineEvents');

/** @kept Whether no sport has any. */
export const selectIsTopLiveEventsCurrentSportId = (state: RootState) =>
  selectTopLiveEventCurrentSportId(state) === 0;
/** @kept */
export const selectIsTopLineEventsIdsBySport = (state: RootState) =>
  selectTopLineEventsCurrentSportId(state) === 0;
/** @kept */
export const selectIsUpcomingEventsIdsBySport = (state: RootState) =>
  selectUpcomingEventsCurrentSportId(state) === 0;

const enrichEvents = (events: Event[], logos: ReturnType<typeof getCompetitorLogos>) =>
  events.map((event) => enrichEvent(event, logos));

/** @kept With the logos of their competitors. */
export const selectTopLiveEventsEnriched = createSelector(
  [selectTopLiveEvents, getCompetitorLogos],
  enrichEvents,
);

/** @kept With the logos of their competitors. */
export const selectTopLineEventsEnriched = createSelector(
  [selectTopLineEvents, getCompetitorLogos],
  enrichEvents,
);

/** @kept Those that have the tag of top events, whatever else makes an event one. */
export const selectUpcomingEventsByTag = createSelector(
  [selectUpcomingEvents, selectTopTagId],
  (events, topTagId) => events.filter((event) => isTopEntity(event, topTagId)),
);
