import type { Event } from '@/api/models/events';

/**
 * What the page is drawn anew for. Everything else of the event is read from the store by its id, where it is shown:
 * clock, score, comments and sources change without the page.
 */
export type PageEvent = Pick<Event, 'id' | 'live' | 'status'>;
