import { useMemo } from 'react';
import type { EventProbabilities, EventProbability } from '@/api/models/odds';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { ClientFilteredProbs } from '../reference/selectors';
import { filterProbabilities } from './best-pairs';

/**
 * Returns the odds of an event by outcome type id. `sides` contains the ids of outcome types that form a pair, such as
 * over and under. If a market has several pairs, such as over/under 2.5 and over/under 3.5, only the one with the most
 * similar odds is returned.
 */
export const useProbs = (
  event: { probabilities?: Pick<EventProbabilities, 'markets'> | null },
  sides?: ClientFilteredProbs,
) => {
  const markets = event.probabilities?.markets ?? EMPTY_ARRAY;
  return useMemo((): Record<string, EventProbability> => {
    const shown = sides ? filterProbabilities(markets, sides) : markets;
    return Object.fromEntries(
      shown.flatMap(({ probabilities }) => probabilities.map((odd) => [odd.outcomeTypeId, odd])),
    );
  }, [markets, sides]);
};
