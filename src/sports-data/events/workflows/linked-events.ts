import { call, put } from 'redux-saga/effects';
import type { Event } from '@/api/models/events';
import { eventsProviderActions as actions } from '../store/slice';
import { getLinkedEventsIds } from '../utils/linked-events';
import { eventLoadedSideEffect } from './event-loaded';
import { type DatedEvents, loadEventsBy } from './event-requests';

// Nobody waits for linked events: when they fail, what is stored stays.

export function* fetchEventsBeside(ids: number[]) {
  try {
    const { resData, moment }: DatedEvents = yield call(loadEventsBy, ids);
    if (resData.items.length > 0) yield put(actions.eventsLoaded({ resData, moment }));
  } catch {}
}

export function* fetchLinkedEvents(events: Pick<Event, 'linkedEvents'>[]) {
  yield call(fetchEventsBeside, getLinkedEventsIds(events));
}

export function* fetchLinkedEventsAndComputeProbabilities(event: Event) {
  try {
    const { resData, moment }: DatedEvents = yield call(loadEventsBy, getLinkedEventsIds([event]));
    for (const linked of resData.items) yield call(eventLoadedSideEffect, linked, moment);
  } catch {}
}
