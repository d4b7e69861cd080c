import type { Event } from '@/api/models/events';

type LinkingEvent = Pick<Event, 'linkedEvents'>;

/** @kept The ids of the events that belong to this one, such as those of a match's single halves. */
export const getLinkedEventIds = (event?: LinkingEvent): number[] =>
  event?.linkedEvents?.map(({ eventId }) => eventId) ?? [];

export const getLinkedEventsIds = (events: readonly LinkingEvent[]) => events.flatMap(getLinkedEventIds);
