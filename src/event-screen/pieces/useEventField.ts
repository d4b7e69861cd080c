import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';

/** One field of the event as it is now. Its reader is drawn anew for this field only, not for each odd that moves. */
export const useEventField = <Name extends keyof Event>(eventId: number, name: Name) =>
  useAppSelector((state): Event[Name] | undefined => selectEventById(state, eventId)?.[name]);
