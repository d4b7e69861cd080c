import type { BroadcastType } from '@/core/wire';
import { flag, number, oneOf, optional, record, type TypeOf, text } from '../records';

export const broadcastAvailability = record({ eventId: number, available: flag });
export type BroadcastAvailability = TypeOf<typeof broadcastAvailability>;

export const eventBroadcast = record({
  eventId: number,
  /** A stream, or a page to embed: the type tells which. */
  broadcastUrl: optional(text),
  broadcastType: optional(oneOf<BroadcastType>()),
  thumbnailUrl: optional(text),
});
export type EventBroadcast = TypeOf<typeof eventBroadcast>;
