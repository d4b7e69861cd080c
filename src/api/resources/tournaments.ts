import type { EventLiveliness, TagFilterOperation } from '@/core/wire';
import { itemList } from '../models/lists';
import { tournament, tournamentsPage } from '../models/tournaments';
import { record } from '../records';
import { get, query, requiredQuery } from '../request/operation';
import { publicResource } from '../request/resource';
import { searchEvents, searchTournaments } from './searches';
import {
  ids,
  includeSubsports,
  locale,
  pageKey,
  pageSize,
  providerIds,
  requiredLocale,
  scheduledFrom,
  scheduledTo,
  searchQuery,
  searchQueryFields,
  sort,
  sportId,
  sportIds,
  tagFilterOperation,
  tagIds,
  top,
} from './values';

export class TournamentsApi extends publicResource({
  getTournaments: get(
    '/tournaments',
    {
      ids,
      locale,
      sportId,
      scheduledFrom,
      scheduledTo,
      top,
      includeSubsports,
      tagIds,
      tagFilterOperation,
      eventLiveliness: query<EventLiveliness>('event-liveliness'),
    },
    itemList(tournament),
  ),
  getTournamentsV2: get(
    '/v2/tournaments',
    {
      ids,
      locale,
      sportIds,
      countryIds: query<number[]>('country-ids'),
      scheduledFrom,
      scheduledTo,
      includeSubsports,
      tournamentTagIds: query<number[]>('tournament-tag-ids'),
      tournamentTagFilterOperation: query<TagFilterOperation>('tournament-tag-filter-operation'),
      /** True for live events, false for pre-match events. */
      eventLiveliness: query<boolean>('event-liveliness'),
      eventStatuses: query<string[]>('event-statuses'),
      providerIds,
      sort,
      pageKey,
      pageSize,
      searchQuery,
      searchQueryFields,
      eventHasLineOutcomes: query<boolean>('event-has-line-outcomes'),
    },
    tournamentsPage,
  ),
  searchTournaments,
}) {}

export class SearchApi extends publicResource({
  searchEntities: get(
    '/search',
    { query: requiredQuery<string>('query'), locale: requiredLocale },
    itemList(record({})),
  ),
  searchEvents,
  searchTournaments,
}) {}
