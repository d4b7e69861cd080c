import { call, put } from 'redux-saga/effects';
import type { Event } from '@/api/models/events';
import { nextMoment } from '../store/merge-event';
import { eventsProviderActions as actions } from '../store/slice';
import { getLinkedEventsIds } from '../utils/linked-events';
import { eventLoadedSideEffect } from './event-loaded';
import { loadEventsBy } from './event-requests';

// Nobody waits for linked events: when they fail, what is stored stays.

export function* fetchLinkedEvents(events: Pick<Event, 'linkedEvents'>[]) {
  try {
    const items: Event[] = yield call(loadEventsBy, getLinkedEventsIds(events));
    if (items.length > 0) yield put(actions.eventsLoaded({ resData: { items } }));
  } catch {}
}

export function* fetchLinkedEventsAndComputeProbabilities(event: Event) {
  try {
    const moment = nextMoment();
    const items: Event[] = yield call(loadEventsBy, getLinkedEventsIds([event]));
    for (const linked of items) yield call(eventLoadedSideEffect, linked, moment);
  } catch {}
}
