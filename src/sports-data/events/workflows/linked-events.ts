import type { Event } from '@/api/models/events';
import { call, put } from '@/core/store/effects';
import { eventsProviderActions as actions } from '../store/slice';
import { getLinkedEventsIds } from '../utils/linked-events';
import { eventLoadedSideEffect } from './event-loaded';
import { loadEventsBy } from './event-requests';

// Linked events, such as the halves of a match, are loaded in the background. If the request fails, the stored events
// stay, and the user isn't notified.

export function* fetchEventsInBackground(ids: number[]) {
  try {
    const { resData, sequence } = yield* call(loadEventsBy, ids);
    if (resData.items.length > 0) yield put(actions.eventsLoaded({ resData, sequence }));
  } catch {}
}

export function* fetchLinkedEvents(events: Pick<Event, 'linkedEvents'>[]) {
  yield call(fetchEventsInBackground, getLinkedEventsIds(events));
}

export function* fetchLinkedEventsAndComputeProbabilities(event: Event) {
  try {
    const { resData, sequence } = yield* call(loadEventsBy, getLinkedEventsIds([event]));
    for (const linked of resData.items) yield call(eventLoadedSideEffect, linked, sequence);
  } catch {}
}
