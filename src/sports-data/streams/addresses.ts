import type { EventsUpdateMessage } from '@/api/models/events';
import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { CursorResetPolicy } from '@/core/wire';

type ReloadIds = NonNullable<NonNullable<EventsUpdateMessage['reload_info']>['id']>[];

/** Where a stream goes on. The server tells a position that is missing by the word in its place. */
interface Position {
  cursor: string | null | undefined;
  /** Requests to reload that were followed already. */
  reloadIdsToSkip?: ReloadIds;
}

const encode = (value: unknown) => encodeURIComponent(String(value));

const getResetPart = (reloadIdsToSkip: ReloadIds = []) => {
  const ids = reloadIdsToSkip.map(encode).join(',');
  return `&cursor-reset-policy=${CursorResetPolicy.Strict}${ids && `&reload-ids-to-skip=${ids}`}`;
};

/** The stream of top events. */
export const createSSEConfiguration = (
  basePath: string,
  { locale, cursor, topTagId, reloadIdsToSkip }: Position & { locale: string; topTagId?: number | null },
  areTagsEnabled: boolean,
) => {
  const top = areTagsEnabled && topTagId ? `tag-ids=${topTagId}&tag-filter-operation=LOOSE` : 'top=true';
  const position = `locale=${locale}&cursor=${encode(cursor)}`;
  return `${basePath}/events/updates?${position}&${top}${getResetPart(reloadIdsToSkip)}`;
};

/** The stream of one event's odds. */
export const selectEventProbabilitiesSSEConfiguration = (
  state: RootState,
  { eventId, cursor, reloadIdsToSkip }: Position & { eventId: number },
) => {
  const path = `${selectApiBasePath(state)}/events/${eventId}/probabilities/updates`;
  return `${path}?cursor=${encode(cursor)}${getResetPart(reloadIdsToSkip)}`;
};
