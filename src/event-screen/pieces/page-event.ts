import type { Event } from '@/api/models/events';

/**
 * The fields of an event that re-render its whole page. Components select all other fields by the event's id, so that
 * a change of the clock or score re-renders only them.
 */
export type PageEvent = Pick<Event, 'id' | 'live' | 'status'>;
