import type { BroadcastType } from '@/core/wire';
import { flag, number, oneOf, optional, record, type TypeOf, text } from '../records';

export const broadcastAvailability = record({ eventId: number, available: flag });
export type BroadcastAvailability = TypeOf<typeof broadcastAvailability>;

export const eventBroadcast = record({
  eventId: number,
  /** The address of a video stream or of a page to embed, depending on `broadcastType`. */
  broadcastUrl: optional(text),
  broadcastType: optional(oneOf<BroadcastType>()),
  thumbnailUrl: optional(text),
});
export type EventBroadcast = TypeOf<typeof eventBroadcast>;
