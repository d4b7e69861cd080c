import type { EventsApi } from '@/api';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, select } from '@/core/store/effects';
import { TagFilterOperation } from '@/core/wire';
import { selectChildrenSportIds } from '../../reference/selectors';

type RecordOf<Name extends 'getEvents' | 'getEventsV2'> = NonNullable<Parameters<EventsApi[Name]>[0]>;

/**
 * The parameters of a request for events. Two endpoints share this type, and each ignores the parameters that only the
 * other endpoint knows.
 */
export type EventsRequest = RecordOf<'getEvents'> & RecordOf<'getEventsV2'>;

export interface FetchOptions {
  withCompetitorsLogo?: boolean;
  withLinkedEvents?: boolean;
  /** Requests the events of related sports, too, for example those of cyber football together with cybersport. */
  includeSubsports?: boolean;
}

export const DEFAULT_PAGE_SIZE = 20;
export const MAX_PAGE_SIZE = 200;

export const limitPageSize = (pageSize?: number | null) =>
  pageSize && pageSize > 0 ? Math.min(pageSize, MAX_PAGE_SIZE) : DEFAULT_PAGE_SIZE;

/** Replaces a generic sport, such as cybersport, by the sports that belong to it. */
export function* replaceGenericSport<Request extends Pick<EventsRequest, 'sportId' | 'sportIds'>>(
  request: Request,
  { includeSubsports }: FetchOptions,
): Generator<unknown, Request, never> {
  const isGenericSport = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  if (!request.sportId || !includeSubsports || !isGenericSport) return request;
  const sportIds = yield* select(selectChildrenSportIds, request.sportId);
  return sportIds.length > 0 ? { ...request, sportId: undefined, sportIds } : request;
}

/**
 * For the newer endpoint, adds the sports that belong to a requested group of sports, such as cybersport. For the older
 * endpoint, `replaceGenericSport` replaces the group by these sports.
 */
function* processSportIds(
  request: EventsRequest,
  options: FetchOptions,
): Generator<unknown, EventsRequest, never> {
  const isNewEndpoint = yield* call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
  if (!isNewEndpoint || !request.sportIds?.length) return yield* replaceGenericSport(request, options);
  const ids = [...request.sportIds];
  for (const id of request.sportIds) {
    const children = yield* select(selectChildrenSportIds, id);
    ids.push(...children);
  }
  return { ...request, sportIds: [...new Set(ids)] };
}

export function* createGetEventsRequest(
  request: EventsRequest,
  langCode: string,
  topTagId: number | null,
  options: FetchOptions,
) {
  const created: EventsRequest = { ...request, locale: langCode };

  const areTagsEnabled = yield* call(isFeatureFlagEnabledSaga, 'ENTITY_TAGS_ENABLED');
  if (areTagsEnabled) {
    delete created.top;
    if (request.top && topTagId) {
      Object.assign(created, { tagIds: [topTagId], tagFilterOperation: TagFilterOperation.Loose });
    }
  }

  const isNewEndpoint = yield* call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
  if (isNewEndpoint) {
    const { sportId, tournamentId } = request;
    if (sportId) created.sportIds = [sportId];
    if (tournamentId) created.tournamentIds = [tournamentId];
    delete created.sportId;
    delete created.tournamentId;
  }

  return yield* call(processSportIds, created, options);
}
