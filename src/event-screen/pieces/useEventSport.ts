import { useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { selectSport } from '@/sports-data/reference/selectors';

/** Selects the sport of an event. Undefined until the sports have loaded. */
export const useEventSport = (eventId: number) =>
  useAppSelector((state) => {
    const event = selectEventById(state, eventId);
    return event && selectSport(state, event.tournament.sportId);
  });
