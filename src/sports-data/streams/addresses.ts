import type { EventsUpdateMessage } from '@/api/models/events';
import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { CursorResetPolicy } from '@/core/wire';

type ReloadIds = NonNullable<NonNullable<EventsUpdateMessage['reload_info']>['id']>[];

/** Tells the server which changes of matches, such as new odds, the app has already received. */
interface Position {
  /**
   * The id of the latest live update that the app has received, such as a new odd. If it is missing, the URL contains
   * the text "undefined" or "null", which servers ignore.
   */
  cursor: string | null | undefined;
  /**
   * The server can ask the app to load all data again. Each such message has an id, which the app sends back, so that
   * the server doesn't ask twice.
   */
  reloadIdsToSkip?: ReloadIds;
}

const encode = (value: unknown) => encodeURIComponent(String(value));

const getResetPart = (reloadIdsToSkip: ReloadIds = []) => {
  const ids = reloadIdsToSkip.map(encode).join(',');
  return `&cursor-reset-policy=${CursorResetPolicy.Strict}${ids && `&reload-ids-to-skip=${ids}`}`;
};

/**
 * Returns the address at which the server sends changes, such as new odds, of all events that it has marked as
 * important ("top").
 */
export const createSSEConfiguration = (
  basePath: string,
  { locale, cursor, topTagId, reloadIdsToSkip }: Position & { locale: string; topTagId?: number | null },
  areTagsEnabled: boolean,
) => {
  const top = areTagsEnabled && topTagId ? `tag-ids=${topTagId}&tag-filter-operation=LOOSE` : 'top=true';
  const position = `locale=${locale}&cursor=${encode(cursor)}`;
  return `${basePath}/events/updates?${position}&${top}${getResetPart(reloadIdsToSkip)}`;
};

/** Returns the address of the stream with the odds of a single event. */
export const selectEventProbabilitiesSSEConfiguration = (
  state: RootState,
  { eventId, cursor, reloadIdsToSkip }: Position & { eventId: number },
) => {
  const path = `${selectApiBasePath(state)}/events/${eventId}/probabilities/updates`;
  return `${path}?cursor=${encode(cursor)}${getResetPart(reloadIdsToSkip)}`;
};
