import type { CompletionStatus, PaginationKeyDirection } from '@/core/wire';
import { eventCounters } from '../models/events';
import { eventResultsPage } from '../models/results';
import { type DateTime, get, query } from '../request/operation';
import { publicResource } from '../request/resource';
import {
  aggregateByGeneric,
  ids,
  includeSubsports,
  limit,
  locale,
  offset,
  pageKey,
  pageSize,
  scheduledFrom,
  scheduledTo,
  searchQuery,
  searchQueryFields,
  sort,
  sportIds,
  statuses,
  tournamentIds,
} from './values';

const completionStatus = query<CompletionStatus>('completion-status');

export class EventResultsApi extends publicResource({
  getEventResultCounters: get(
    '/counters/event-results',
    {
      sportIds,
      tournamentIds,
      scheduledFrom,
      scheduledTo,
      completionStatus,
      statuses,
      locale,
      aggregateByGeneric,
      includeSubsports,
      searchQuery,
      searchQueryFields,
    },
    eventCounters,
  ),
  getEventResults: get(
    '/event-results',
    {
      date: query<DateTime>('date'),
      // Only this operation spells the parameter "sportId". All others use "sport-id".
      sportId: query<number>('sportId'),
      sportIds,
      offset,
      limit,
      locale,
      ids,
    },
    eventResultsPage,
  ),
  getEventResultsV2: get(
    '/v2/event-results',
    {
      locale,
      ids,
      sportIds,
      includeSubsports,
      tournamentIds,
      scheduledFrom,
      scheduledTo,
      searchQuery,
      searchQueryFields,
      completionStatus,
      statuses,
      sort,
      pageKey,
      pageKeyDirection: query<PaginationKeyDirection>('page-key-direction'),
      pageSize,
    },
    eventResultsPage,
  ),
}) {}
