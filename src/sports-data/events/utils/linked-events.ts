import type { Event } from '@/api/models/events';

type LinkingEvent = Pick<Event, 'linkedEvents'>;

/**
 * @kept Not used by this app, but by other apps that share this code and link to related events. Returns the ids of
 * events that belong to this one, such as the halves of a match.
 */
export const getLinkedEventIds = (event?: LinkingEvent): number[] =>
  event?.linkedEvents?.map(({ eventId }) => eventId) ?? [];

export const getLinkedEventsIds = (events: readonly LinkingEvent[]) => events.flatMap(getLinkedEventIds);
