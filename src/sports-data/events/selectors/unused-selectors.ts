import type { RootState } from '@/core/store';
import { selectEventById } from './';

const getEventId = (_: RootState, id: number) => id;
const getEventById = (state: RootState, { eventId }: { eventId: number }) => selectEventById(state, eventId);
const selectEventStatusById = (state: RootState, id: number) => selectEventById(state, id)?.status;
const selectEventDate = (state: RootState, id: number) => selectEventById(state, id)?.eventDate;
const selectEventTypeCode = (state: RootState, id: number) => selectEventById(state, id)?.eventType;
const selectEventHomeCompetitorIds = (state: RootState, id: number) =>
  selectEventById(state, id)?.homeCompetitorIds;
const selectEventTournamentId = (state: RootState, id: number) => selectEventById(state, id)?.tournament.id;
const selectEventShortStatistics = (state: RootState, id: number) => selectEventById(state, id)?.statistics;

/** True while a list of events is loading. */
const getFetchItemsStatus = (state: RootState) => state.eventsProvider.events.fetchItems.loading;

/** @kept Not used by this app, but by other apps that share this code and read single fields of an event. */
export {
  getEventById,
  getEventId,
  getFetchItemsStatus,
  selectEventDate,
  selectEventHomeCompetitorIds,
  selectEventShortStatistics,
  selectEventStatusById,
  selectEventStatusById as selectEventStatus,
  selectEventTournamentId,
  selectEventTypeCode,
};

/**
 * @kept Not used by this app, but by other apps that share this code. They update the page of an event only if the
 * version number of its odds has changed.
 */
export const selectLastProbabilitiesVersion = (state: RootState, id: number) =>
  state.eventsProvider.events.lastProbabilitiesVersion[id];
