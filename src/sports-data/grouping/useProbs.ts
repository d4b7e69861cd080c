import { useMemo } from 'react';
import type { EventProbabilities, EventProbability } from '@/api/models/odds';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { ClientFilteredProbs } from '../reference/selectors';
import { filterProbabilities } from './best-pairs';

/**
 * Returns the odds of an event by outcome type id. `sides` contains the outcome types of totals and handicaps, such as
 * over and under. If it is passed, each of these markets only contains one value, such as 2.5: the one whose two odds
 * are closest to each other.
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
