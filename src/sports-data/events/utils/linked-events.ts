import type { Event } from '@/api/models/events';

/** The ids of the events that belong to these, such as those of a match's single halves. */
export const getLinkedEventsIds = (events: readonly Pick<Event, 'linkedEvents'>[]): number[] =>
  events.flatMap(({ linkedEvents }) => (linkedEvents ?? []).map(({ eventId }) => eventId));
