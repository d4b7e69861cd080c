import type { TournamentsApi } from '@/api';
import { globalConfig } from '@/core/config';
import { EventLiveliness, TagFilterOperation } from '@/core/wire';
import { DEFAULT_PAGE_SIZE } from './events-request';

type RecordOf<Name extends 'getTournaments' | 'getTournamentsV2'> = NonNullable<
  Parameters<TournamentsApi[Name]>[0]
>;

export type TournamentsRequestV2 = RecordOf<'getTournamentsV2'>;

/** The parameters of a request for tournaments, for both endpoints: `getTournaments` and `getTournamentsV2`. */
export type TournamentsRequest = Omit<
  RecordOf<'getTournaments'> & RecordOf<'getTournamentsV2'>,
  'eventLiveliness'
> & { eventLiveliness?: EventLiveliness | boolean | null };

const union = (...lists: (readonly number[] | null | undefined)[]) => {
  const ids = new Set(lists.flatMap((list) => list ?? []));
  return ids.size > 0 ? [...ids] : undefined;
};

const toEnum = (liveliness: TournamentsRequest['eventLiveliness']) => {
  if (typeof liveliness !== 'boolean') return liveliness;
  return liveliness ? EventLiveliness.Live : EventLiveliness.Line;
};

const toBoolean = (liveliness: TournamentsRequest['eventLiveliness']) => {
  if (typeof liveliness === 'boolean') return liveliness;
  if (liveliness === EventLiveliness.Live) return true;
  return liveliness === EventLiveliness.Line ? false : undefined;
};

export const createTournamentsReq = (
  request: TournamentsRequest,
  includeSubsports: boolean,
  topTagId?: number | null,
): RecordOf<'getTournaments'> => {
  const { tournamentTagFilterOperation, sportIds, tournamentTagIds, top, ...rest } = request;
  const created = {
    ...rest,
    tagIds: union(tournamentTagIds, rest.tagIds),
    eventLiveliness: toEnum(rest.eventLiveliness),
    tagFilterOperation: rest.tagFilterOperation ?? tournamentTagFilterOperation,
    includeSubsports: includeSubsports || undefined,
  };
  if (!globalConfig.FEATURE_FLAGS.ENTITY_TAGS_ENABLED) return { ...created, top };
  if (!top || !topTagId) return created;
  return { ...created, tagIds: [topTagId], tagFilterOperation: TagFilterOperation.Loose };
};

export const createTournamentsReqV2 = (
  request: TournamentsRequest,
  includeSubsports: boolean,
  topTagId: number | null | undefined,
  langCode: string,
): TournamentsRequestV2 => {
  const { top, tagFilterOperation, sportId, tagIds, ...rest } = request;
  return {
    ...rest,
    tournamentTagIds: union(rest.tournamentTagIds, tagIds, top && topTagId ? [topTagId] : []),
    sportIds: union(rest.sportIds, sportId ? [sportId] : []),
    eventLiveliness: toBoolean(rest.eventLiveliness),
    tournamentTagFilterOperation: topTagId
      ? TagFilterOperation.Loose
      : (rest.tournamentTagFilterOperation ?? tagFilterOperation),
    pageSize: rest.pageSize ?? DEFAULT_PAGE_SIZE,
    includeSubsports: includeSubsports || undefined,
    locale: langCode,
  };
};
