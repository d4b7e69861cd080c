import { useMemo } from 'react';
import type { BasketOutcome } from '@/api/models/basket';
import { useOutcomeTitle } from '@/markets/titles/useOutcomeTitle';
import { getEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';

/** Returns the full title of an outcome in the bet slip, or an empty text until the outcome names are loaded. */
export const useFullBasketOutcomeName = (outcome: BasketOutcome, sportId: number): string => {
  const { event, probability, outcomeCategoryId } = outcome;
  const titled = useMemo(() => ({ ...probability, outcomeCategoryId }), [probability, outcomeCategoryId]);
  const sides = useMemo(() => getEventHomeAwayCompetitors(event), [event]);
  return useOutcomeTitle(titled, sides, sportId);
};
