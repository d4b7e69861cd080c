import type { Event } from '@/api/models/events';

/**
 * What the page is drawn anew for. Everything else of the event is read from the store by its id, where it is shown:
 * clock, score, comments and sources change without the page.
 */
export type PageEvent = Pick<Event, 'id' | 'live' | 'status'>;

/**
 * The header lies over the list and may be as high as it likes: the page measures it. With the list's offset it may
 * only get lower, and by less than the offset, or a gap opens between them.
 */
export interface EventHeaderProps {
  event: PageEvent;
}
