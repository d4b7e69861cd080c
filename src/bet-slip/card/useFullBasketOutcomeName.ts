import { useMemo } from 'react';
import type { BasketOutcome } from '@/api/models/basket';
import { useOutcomeTitle } from '@/markets/titles/useOutcomeTitle';
import { getEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';

/** The full title of an outcome in the slip; empty until the names of outcomes are there. */
export const useFullBasketOutcomeName = (outcome: BasketOutcome, sportId: number): string => {
  const { event, probability, outcomeCategoryId } = outcome;
  const titled = useMemo(() => ({ ...probability, outcomeCategoryId }), [probability, outcomeCategoryId]);
  const sides = useMemo(() => getEventHomeAwayCompetitors(event), [event]);
  return useOutcomeTitle(titled, sides, sportId);
};
