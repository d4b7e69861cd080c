import type { CursorResetPolicy, PaginationKeyDirection } from '@/core/wire';
import { event, eventCounters, eventStatistics, eventsPage } from '../models/events';
import { itemList } from '../models/lists';
import { hotProbabilitiesGroup } from '../models/markets';
import { eventProbabilities } from '../models/odds';
import { entityTag } from '../models/reference';
import { get, query } from '../request/operation';
import { privateResource, publicResource } from '../request/resource';
import { searchEvents } from './searches';
import {
  aggregateByGeneric,
  eventId,
  ids,
  includeSubsports,
  limit,
  live,
  locale,
  offset,
  pageKey,
  pageSize,
  providerIds,
  scheduledFrom,
  scheduledTo,
  searchQuery,
  searchQueryFields,
  sort,
  sportId,
  sportIds,
  statuses,
  tagFilterOperation,
  tagIds,
  top,
  tournamentIds,
} from './values';

/**
 * Asks the server for the "x-cursor" header, which contains the position from which the stream of updates must
 * continue.
 */
const withCursor = query<boolean>('with-cursor');
const cursor = query<string>('cursor');
const cursorResetPolicy = query<CursorResetPolicy>('cursor-reset-policy');
const reloadIdsToSkip = query<(number | string)[]>('reload-ids-to-skip');
const tournamentId = query<number>('tournament-id');
const hasActiveLineOutcomes = query<boolean>('has-active-line-outcomes');
const hasLineOutcomes = query<boolean>('has-line-outcomes');

const getEventProbabilities = get(
  '/events/{event-id}/probabilities',
  { eventId, locale },
  eventProbabilities,
);

const getEventProbabilitiesUpdates = get('/events/{event-id}/probabilities/updates', {
  eventId,
  cursor,
  cursorResetPolicy,
  reloadIdsToSkip,
});

const getEventStatistics = get('/events/{event-id}/statistics', { eventId }, eventStatistics);

export class EntityTagsApi extends publicResource({
  getEntityTags: get('/entity-tags', {}, itemList(entityTag)),
}) {}

export class EventProbabilitiesApi extends publicResource({
  getEventProbabilities,
  getEventProbabilitiesUpdates,
  getHotProbabilityGroups: get('/hot-probabilities/groups', {}, itemList(hotProbabilitiesGroup)),
}) {}

/**
 * @kept Not used by this app, but by other apps that share this code and load the labels ("tags") of events without the
 * events themselves.
 */
export class EventTagsApi extends publicResource({
  getEventTags: get('/event-tags', {}),
}) {}

export class EventsApi extends privateResource({
  getEvent: get('/events/{event-id}', { eventId, locale, withCursor }, event),
  getEventCounters: get(
    '/counters/events',
    {
      sportIds,
      tournamentIds,
      statuses,
      live,
      scheduledFrom,
      scheduledTo,
      tagIds,
      tagFilterOperation,
      providerIds,
      searchQuery,
      locale,
      searchQueryFields,
      hasActiveLineOutcomes,
      hasLineOutcomes,
      aggregateByGeneric,
      includeSubsports,
    },
    eventCounters,
  ),
  getEventProbabilities,
  getEventProbabilitiesUpdates,
  getEventStatistics,
  getEvents: get(
    '/events',
    {
      locale,
      sportId,
      sportIds,
      tournamentId,
      live,
      scheduledFrom,
      scheduledTo,
      top,
      ids,
      tagIds,
      tagFilterOperation,
      withCursor,
    },
    eventsPage,
  ),
  getEventsUpdates: get('/events/updates', {
    locale,
    cursor,
    cursorResetPolicy,
    sportId,
    tournamentId,
    live,
    scheduledFrom,
    scheduledTo,
    top,
    reloadIdsToSkip,
    tagIds,
    tagFilterOperation,
  }),
  getEventsV2: get(
    '/v2/events',
    {
      locale,
      sportIds,
      includeSubsports,
      tournamentIds,
      statuses,
      live,
      scheduledFrom,
      scheduledTo,
      ids,
      tagIds,
      tagFilterOperation,
      providerIds,
      searchQuery,
      searchQueryFields,
      hasActiveLineOutcomes,
      hasLineOutcomes,
      sort,
      pageKey,
      pageKeyDirection: query<PaginationKeyDirection>('page-key-direction'),
      pageSize,
      withCursor,
    },
    eventsPage,
  ),
  getScheduledLiveEvents: get(
    '/scheduled-live-events',
    {
      scheduledFrom,
      scheduledTo,
      offset,
      limit,
      sportId,
      sportIds,
      locale,
      tagIds,
      tagFilterOperation,
    },
    eventsPage,
  ),
  searchEvents,
}) {}

/**
 * @kept Not used by this app, which loads the statistics of a match with `EventsApi`. Other apps that share this code
 * load them with this class.
 */
export class StatisticsApi extends publicResource({ getEventStatistics }, { isShared: false }) {}
