import { useMemo } from 'react';
import type { BetOutcome } from '@/api/models/bets';
import { getBetEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';
import { useOutcomeTitle } from './useOutcomeTitle';

/** Returns the names of the market and the outcome of a placed bet, for example "Totals. Total (2.5) O". */
export const useFullBetOutcomeName = (outcome: BetOutcome): string => {
  const { event } = outcome;
  const sides = useMemo(() => getBetEventHomeAwayCompetitors(event ?? undefined), [event]);
  return useOutcomeTitle(outcome, sides, event?.sportId ?? 0);
};
