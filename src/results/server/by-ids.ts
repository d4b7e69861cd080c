import type { EventResult, EventResultsPage } from '@/api/models/results';
import { call, select } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { getLinkedEventsIds } from '@/sports-data/events/utils/linked-events';
import { MIN_PAGE_SIZE } from './values';

/** Of either endpoint. */
export type AskByIds = (request: {
  ids: number[];
  locale: string;
  pageSize?: number;
}) => Promise<EventResultsPage>;

// Steps for workflows. A failure is thrown.

export function* loadResult(ask: AskByIds, eventId: number) {
  const locale = yield* select(selectCurrentLangCode);
  const { items } = yield* call(ask, { ids: [eventId], locale });
  if (items.length === 0) throw new Error('Event not found');
  return items;
}

export function* loadResults(ask: AskByIds, ids: number[]) {
  if (ids.length === 0) return [];
  const locale = yield* select(selectCurrentLangCode);
  const pageSize = Math.max(ids.length, MIN_PAGE_SIZE);
  const { items } = yield* call(ask, { ids, locale, pageSize });
  return items;
}

export const loadLinkedResults = (ask: AskByIds, results: readonly EventResult[]) =>
  loadResults(ask, getLinkedEventsIds(results));
