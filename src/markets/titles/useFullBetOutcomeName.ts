import { useMemo } from 'react';
import type { BetOutcome } from '@/api/models/bets';
import { getBetEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';
import { useOutcomeTitle } from './useOutcomeTitle';

/** Returns the full title of a placed bet's outcome. */
export const useFullBetOutcomeName = (outcome: BetOutcome): string => {
  const { event } = outcome;
  const sides = useMemo(() => getBetEventHomeAwayCompetitors(event ?? undefined), [event]);
  return useOutcomeTitle(outcome, sides, event?.sportId ?? 0);
};
