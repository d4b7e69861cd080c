import type { Event } from '@/api/models/events';

/**
 * True if both lists contain the same events in the same order and groups. Lists ignore other changes, such as a new
 * score, because the card of each event reads them from the store and re-renders by itself.
 */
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
