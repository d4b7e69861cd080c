import { original } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { mergeEvent } from './merge-event';
import { acceptResponse, type OddsRecord, updateSuspension } from './odds-record';
import type { EventsState, LastNews } from './state';

/** The stored event itself: a draft of it would be slow to compare, and no part of another record. */
export const getStoredEvent = ({ events }: EventsState, id: number) => original(events.entries)?.[id];

export const getLastNews = ({ events }: EventsState, id: number): LastNews =>
  original(events.lastNews)?.[id] ?? {};

export const storeEvent = (state: EventsState, fresh: Event) => {
  state.events.entries[fresh.id] = mergeEvent(getStoredEvent(state, fresh.id), fresh);
};

type ChangeOdds = (stored: OddsRecord) => OddsRecord;

/** Changes the odds of the event's own record, which lists show. */
export const changeListOdds = (state: EventsState, event: Event, change: ChangeOdds) => {
  const news = getLastNews(state, event.id);
  const stored = getStoredEvent(state, event.id);
  const { odds, ...listOdds } = change({ ...news.listOdds, odds: stored?.probabilities });
  storeEvent(state, { ...event, probabilities: odds });
  state.events.lastNews[event.id] = { ...news, listOdds };
};

/** Changes the odds of all markets, which the event's page shows. */
export const changeAllOdds = ({ events }: EventsState, id: number, change: ChangeOdds) => {
  // Frozen here, because the store would otherwise freeze every single odd.
  events.allOdds[id] = Object.freeze(change(original(events.allOdds)?.[id] ?? {}));
};

export const noteStatus = (
  { events }: EventsState,
  { id, status }: Pick<Event, 'id' | 'status'>,
  sequence: number,
) => {
  const news = events.lastNews[id] ?? {};
  events.lastNews[id] = { ...news, suspension: updateSuspension(news.suspension, status, sequence) };
};

/** Stores an event from a response, except for what stream messages have changed since its request. */
export const storeResponse = (state: EventsState, response: Event, sequence: number) => {
  const stored = getStoredEvent(state, response.id);
  const news = getLastNews(state, response.id);
  let fresh = response;
  if (stored && sequence < (news.event ?? 0)) {
    // Messages about the event itself don't carry these fields.
    const { outcomesCount, statistics } = response;
    fresh = { ...stored, outcomesCount, statistics };
  }
  if (stored && sequence < (news.statistics ?? 0)) fresh = { ...fresh, statistics: stored.statistics };
  changeListOdds(state, fresh, (odds) => acceptResponse(odds, response.probabilities, sequence));
  noteStatus(state, response, sequence);
};
