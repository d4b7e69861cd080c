import type { Event } from '@/api/models/events';

/** For lists whose cards read their events themselves: which events, in which order, and what groups them. */
export const isEqualListShape = (previous: readonly Event[], next: readonly Event[]) =>
  previous.length === next.length &&
  previous.every((event, index) => {
    const other = next[index];
    return (
      event === other ||
      (event.id === other?.id &&
        event.eventDate === other.eventDate &&
        event.tournament.name === other.tournament.name)
    );
  });
