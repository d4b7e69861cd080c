import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';

/** Selects one field of an event. The component only re-renders when this field changes, not for every changed odd. */
export const useEventField = <Name extends keyof Event>(eventId: number, name: Name) =>
  useAppSelector((state): Event[Name] | undefined => selectEventById(state, eventId)?.[name]);
