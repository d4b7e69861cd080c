import type { Event } from '@/api/models/events';

/**
 * The fields of an event on which its whole page depends. Components select other fields themselves. A new score, for
 * example, re-renders only the component that shows the score.
 */
export type PageEvent = Pick<Event, 'id' | 'live' | 'status'>;
