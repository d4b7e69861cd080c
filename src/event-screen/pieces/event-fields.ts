import type { Event } from '@/api/models/events';
import { EMPTY_ARRAY } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { selectSport } from '@/sports-data/reference/selectors';
import { getHomeAwayCompetitors, isRace } from '@/sports-data/vocabulary/competitors';

/**
 * The fields of an event on which its whole page depends. Components select other fields themselves. A new score, for
 * example, re-renders only the component that shows the score.
 */
export type PageEvent = Pick<Event, 'id' | 'live' | 'status'>;

/** Selects one field of an event. The component only re-renders when this field changes, not for every changed odd. */
export const useEventField = <Name extends keyof Event>(eventId: number, name: Name) =>
  useAppSelector((state): Event[Name] | undefined => selectEventById(state, eventId)?.[name]);

/** Returns the competitors of both sides. Both sides are empty in a race, because all runners would stand on one. */
export const useEventSides = (eventId: number) => {
  const competitors = useEventField(eventId, 'competitors') ?? EMPTY_ARRAY;
  const homeCompetitorIds = useEventField(eventId, 'homeCompetitorIds') ?? EMPTY_ARRAY;
  return getHomeAwayCompetitors(
    isRace({ competitors, homeCompetitorIds }) ? EMPTY_ARRAY : competitors,
    homeCompetitorIds,
  );
};

/** Selects the sport of an event. Undefined until the sports have loaded. */
export const useEventSport = (eventId: number) =>
  useAppSelector((state) => {
    const event = selectEventById(state, eventId);
    return event && selectSport(state, event.tournament.sportId);
  });
