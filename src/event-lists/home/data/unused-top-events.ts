import { createSelector } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import type { RootState } from '@/core/store';
import { isTopEntity } from '@/sports-data/events/utils/event-lists';
import { getCompetitorLogos } from '@/sports-data/logos/selectors';
import { enrichEvent } from '@/sports-data/logos/unused-enrich-event';
import { selectTopTagId } from '@/sports-data/reference/selectors';
import {
  createTopEventsSelectors,
  selectUpcomingEvents,
  selectUpcomingEventsCurrentSportId,
} from './selectors';

/**
 * @kept Not used by this app, but by other apps that share this code. Selectors for the list of live events that the
 * server has marked as important ("top").
 */
export const {
  selectCurrentSportId: selectTopLiveEventCurrentSportId,
  selectSports: selectTopLiveEventsSports,
  selectEvents: selectTopLiveEvents,
  selectLoading: selectTopLiveEventsLoading,
} = createTopEventsSelectors('topLiveEvents');

/**
 * @kept Not used by this app, but by other apps that share this code. Selectors for the list of upcoming events that
 * the server has marked as important ("top").
 */
export const {
  selectCurrentSportId: selectTopLineEventsCurrentSportId,
  selectSports: selectTopLineEventsSports,
  selectEvents: selectTopLineEvents,
  selectLoading: selectTopLineEventsLoading,
} = createTopEventsSelectors('topLineEvents');

/**
 * @kept Not used by this app, but by other apps that share this code and have a separate list of live events that the
 * server has marked as important ("top"). Despite its name, returns true if that list is empty.
 */
export const selectIsTopLiveEventsCurrentSportId = (state: RootState) =>
  selectTopLiveEventCurrentSportId(state) === 0;
/**
 * @kept Not used by this app, but by other apps that share this code and have a separate list of upcoming events that
 * the server has marked as important ("top"). Despite its name, returns true if that list is empty.
 */
export const selectIsTopLineEventsIdsBySport = (state: RootState) =>
  selectTopLineEventsCurrentSportId(state) === 0;
/**
 * @kept Not used by this app, but by other apps that share this code. Despite its name, returns true if the list of
 * important ("top") events is empty.
 */
export const selectIsUpcomingEventsIdsBySport = (state: RootState) =>
  selectUpcomingEventsCurrentSportId(state) === 0;

const enrichEvents = (events: Event[], logos: ReturnType<typeof getCompetitorLogos>) =>
  events.map((event) => enrichEvent(event, logos));

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the home page's live events, with the
 * logos of the competitors.
 */
export const selectTopLiveEventsEnriched = createSelector(
  [selectTopLiveEvents, getCompetitorLogos],
  enrichEvents,
);

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the home page's events that haven't
 * started, with the logos of the competitors.
 */
export const selectTopLineEventsEnriched = createSelector(
  [selectTopLineEvents, getCompetitorLogos],
  enrichEvents,
);

/**
 * @kept Not used by this app, but by other apps that share this code and whose server marks important events with a
 * tag. Returns only events with this tag.
 */
export const selectUpcomingEventsByTag = createSelector(
  [selectUpcomingEvents, selectTopTagId],
  (events, topTagId) => events.filter((event) => isTopEntity(event, topTagId)),
);
