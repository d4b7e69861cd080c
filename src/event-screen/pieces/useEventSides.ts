import { EMPTY_ARRAY } from '@/core/config';
import { getHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';
import { useEventField } from './useEventField';

export const useEventSides = (eventId: number) =>
  getHomeAwayCompetitors(
    useEventField(eventId, 'competitors') ?? EMPTY_ARRAY,
    useEventField(eventId, 'homeCompetitorIds'),
  );
