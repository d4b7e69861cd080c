import type { Event } from '@/api/models/events';

/**
 * True if both lists contain the same events in the same order and groups. Lists ignore other changes, because their
 * cards select the events themselves.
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
