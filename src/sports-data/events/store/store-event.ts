import { original } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { mergeEvent } from './merge-event';
import type { EventsState } from './state';

/** The stored event itself: a draft of it would be slow to compare, and no part of another record. */
export const getStoredEvent = ({ events }: EventsState, id: number) => original(events.entries)?.[id];

/** What outcomes are named by. */
const NAMES = ['competitors', 'homeCompetitorIds', 'eventType'] satisfies (keyof Event)[];

export const storeEvent = (state: EventsState, fresh: Event) => {
  const { entries, lastProbabilitiesVersion } = state.events;
  const stored = getStoredEvent(state, fresh.id);
  const merged = mergeEvent(stored, fresh);
  entries[fresh.id] = merged;
  if (stored && NAMES.some((field) => stored[field] !== merged[field]))
    delete lastProbabilitiesVersion[fresh.id];
};
