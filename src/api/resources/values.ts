import type { SearchQueryField, TagFilterOperation } from '@/core/wire';
import { type DateTime, path, query, requiredQuery } from '../request/operation';

// URL parameters that several endpoints of the betting server accept.

export const eventId = path<number>('event-id');

export const locale = query<string>('locale');
export const requiredLocale = requiredQuery<string>('locale');

export const offset = query<number>('offset');
export const limit = query<number>('limit');
export const pageKey = query<string>('page-key');
export const pageSize = query<number>('page-size');
/**
 * The order of the requested events, tournaments or results. For example, "scheduledAt.asc" sorts them by start time.
 */
export const sort = query<string[]>('sort');

export const sportId = query<number>('sport-id');
export const sportIds = query<number[]>('sport-ids');
export const includeSubsports = query<boolean>('include-subsports');
export const aggregateByGeneric = query<boolean>('aggregate-by-generic');
export const tournamentIds = query<number[]>('tournament-ids');
/**
 * The statuses of the requested events, without the prefix "EVENT_". For example, "CANCELLED" requests cancelled
 * events.
 */
export const statuses = query<string[]>('statuses');
export const scheduledFrom = query<DateTime>('scheduled-from');
export const scheduledTo = query<DateTime>('scheduled-to');
export const live = query<boolean>('live');
export const top = query<boolean>('top');
export const ids = query<number[]>('ids');
export const tagIds = query<number[]>('tag-ids');
export const tagFilterOperation = query<TagFilterOperation>('tag-filter-operation');
export const providerIds = query<number[]>('provider-ids');
export const searchQuery = query<string>('search-query');
export const searchQueryFields = query<SearchQueryField[]>('search-query-fields');
