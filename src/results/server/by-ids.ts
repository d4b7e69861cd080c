import type { EventResult, EventResultsPage } from '@/api/models/results';
import { call, select } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { getLinkedEventsIds } from '@/sports-data/events/utils/linked-events';
import { MIN_PAGE_SIZE } from './values';

/** Requests the results of the events with the given ids. */
export type RequestByIds = (request: {
  ids: number[];
  locale: string;
  pageSize?: number;
}) => Promise<EventResultsPage>;

export function* loadResult(request: RequestByIds, eventId: number) {
  const locale = yield* select(selectCurrentLangCode);
  const { items } = yield* call(request, { ids: [eventId], locale });
  if (items.length === 0) throw new Error('Event not found');
  return items;
}

export function* loadResults(request: RequestByIds, ids: number[]) {
  if (ids.length === 0) return [];
  const locale = yield* select(selectCurrentLangCode);
  const pageSize = Math.max(ids.length, MIN_PAGE_SIZE);
  const { items } = yield* call(request, { ids, locale, pageSize });
  return items;
}

export const loadLinkedResults = (request: RequestByIds, results: readonly EventResult[]) =>
  loadResults(request, getLinkedEventsIds(results));
