import { original } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { mergeEvent } from './merge-event';
import { acceptResponse, type OddsRecord, updateSuspension } from './odds-record';
import { type EventsState, type LastUpdates, OPEN_STREAM_STATES } from './state';

/**
 * Returns the stored event itself instead of the draft that reducers normally use, because drafts are slow to compare.
 */
export const getStoredEvent = ({ events }: EventsState, id: number) => original(events.entries)?.[id];

export const getLastUpdates = ({ events }: EventsState, id: number): LastUpdates =>
  original(events.lastUpdates)?.[id] ?? {};

export const storeEvent = (state: EventsState, fresh: Event) => {
  state.events.entries[fresh.id] = mergeEvent(getStoredEvent(state, fresh.id), fresh);
};

type ChangeOdds = (stored: OddsRecord) => OddsRecord;

export const changeListOdds = (state: EventsState, event: Event, change: ChangeOdds) => {
  const updates = getLastUpdates(state, event.id);
  const stored = getStoredEvent(state, event.id);
  const { odds, ...listOdds } = change({ ...updates.listOdds, odds: stored?.probabilities });
  storeEvent(state, { ...event, probabilities: odds });
  state.events.lastUpdates[event.id] = { ...updates, listOdds };
};

/**
 * Applies `change` to the stored odds of an event. They include all its markets, not only the main ones, which event
 * lists show.
 */
export const changeAllOdds = ({ events }: EventsState, id: number, change: ChangeOdds) => {
  // The store would freeze every single odd in this object, which takes long. Freeze only the object itself, because
  // the store skips frozen objects.
  events.allOdds[id] = Object.freeze(change(original(events.allOdds)?.[id] ?? {}));
};

export const recordSuspension = (
  { events }: EventsState,
  { id, status }: Pick<Event, 'id' | 'status'>,
  sequence: number,
) => {
  const updates = events.lastUpdates[id] ?? {};
  events.lastUpdates[id] = { ...updates, suspension: updateSuspension(updates.suspension, status, sequence) };
};

/** The server's lists of events may be this much older than its latest live updates. */
const LONGEST_LIST_DELAY_MS = 10_000;

/**
 * True if a live update has suspended the event a few seconds ago, and the connection for live updates is still open. A
 * list of events that arrives now may contain odds from before the suspension. Users mustn't bet on them.
 */
const isNewlySuspended = ({ sse }: EventsState, { suspendedAt = 0 }: LastUpdates) =>
  OPEN_STREAM_STATES.includes(sse.topEvent.status.type) &&
  Math.abs(Date.now() - suspendedAt) < LONGEST_LIST_DELAY_MS;

/**
 * Stores an event from a response. Keeps the stored status, score or odds if a live update has changed them since the
 * request.
 */
export const storeResponse = (
  state: EventsState,
  response: Event,
  sequence: number,
  accept = acceptResponse,
) => {
  const stored = getStoredEvent(state, response.id);
  const updates = getLastUpdates(state, response.id);
  const isCovered = isNewlySuspended(state, updates);
  let fresh = response;
  if (stored && (isCovered || sequence < (updates.event ?? 0))) {
    // Take the number of outcomes and the score from the response, because live updates of an event's status don't
    // contain them.
    const { outcomesCount, statistics } = response;
    fresh = { ...stored, outcomesCount, statistics };
  }
  if (stored && sequence < (updates.statistics ?? 0)) fresh = { ...fresh, statistics: stored.statistics };
  changeListOdds(state, fresh, (odds) => accept(odds, response.probabilities, sequence));
  recordSuspension(state, isCovered ? fresh : response, sequence);
};
