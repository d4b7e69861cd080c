import type { Event } from '@/api/models/events';

interface OpenEvent {
  event?: Pick<Event, 'id' | 'status' | 'live'> | null;
}

/** The page of an event is drawn anew for these only: its parts read the rest themselves. */
export const isEqualLineEvent = ({ event: previous }: OpenEvent, { event: next }: OpenEvent) =>
  previous?.id === next?.id && previous?.status === next?.status && previous?.live === next?.live;
