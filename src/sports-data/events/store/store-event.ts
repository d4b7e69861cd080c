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

/** Changes the odds that the page of an event shows. */
export const changeAllOdds = ({ events }: EventsState, id: number, change: ChangeOdds) => {
  // Freeze only the outermost object. Otherwise, the store would freeze every single odd, which takes long. It skips
  // objects that are already frozen.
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
 * True if the stream has just reported the event as suspended. A response may still contain the event as it was before,
 * with odds from before a goal. The app doesn't need the response, because the stream also reports the end of the
 * suspension.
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
    // Take these fields from the response, because the server updates them separately from the event's status.
    const { outcomesCount, statistics } = response;
    fresh = { ...stored, outcomesCount, statistics };
  }
  if (stored && sequence < (updates.statistics ?? 0)) fresh = { ...fresh, statistics: stored.statistics };
  changeListOdds(state, fresh, (odds) => accept(odds, response.probabilities, sequence));
  recordSuspension(state, isCovered ? fresh : response, sequence);
};
