import type { BroadcastType } from '@/core/wire';
import { broadcastAvailability, eventBroadcast } from '../models/broadcasts';
import { itemList } from '../models/lists';
import { get, query, requiredQuery } from '../request/operation';
import { privateResource } from '../request/resource';
import { eventId, locale } from './values';

const platform = query<string>('platform');

export class BroadcastApi extends privateResource({
  getEventBroadcast: get(
    '/events/{event-id}/broadcasts',
    {
      eventId,
      locale,
      platform,
      preferredBroadcastType: query<BroadcastType>('preferred-broadcast-type'),
      redirectUrl: requiredQuery<string>('redirect-url'),
    },
    eventBroadcast,
  ),
  getEventsBroadcastsAvailability: get(
    '/events/broadcast-availabilities',
    { eventIds: requiredQuery<number[]>('event-ids'), platform },
    itemList(broadcastAvailability),
  ),
}) {}
