import { list, number, record } from '../records';
import { del, get, put, query } from '../request/operation';
import { privateResource } from '../request/resource';
import { eventId } from './values';

export class FavoriteEventsApi extends privateResource({
  createFavoriteEvent: put('/favorite-events/{event-id}', { eventId }),
  deleteFavoriteEvent: del('/favorite-events/{event-id}', { eventId }),
  /** Without ids, the server removes all favourite events. */
  deleteFavoriteEvents: del('/favorite-events', { eventIds: query<number[]>('event-ids') }),
  getFavoriteEvents: get('/favorite-events', {}, record({ eventIds: list(number) })),
}) {}
