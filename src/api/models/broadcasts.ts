import type { BroadcastType } from '@/core/wire';

export interface BroadcastAvailability {
  eventId: number;
  available: boolean;
}

export interface EventBroadcast {
  eventId: number;
  /** A stream, or a page to embed: the type tells which. */
  broadcastUrl?: string;
  broadcastType?: BroadcastType;
  thumbnailUrl?: string;
}
