import type { EventProbabilityMarket } from '@/api/models/odds';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { toIdsMap } from '@/core/store';
import { useProbs } from '@/sports-data/grouping/useProbs';
import { getMainOutcomeProbability, type MainOutcomeTypeKey } from '@/sports-data/vocabulary';

const OUTCOMES_BY_KIND = {
  outcome: ['W1', 'W2', 'WX'],
  '1X2X': ['W1X', 'WX2', 'W12'],
  handicap: ['HC1', 'HC2'],
  total: ['TO', 'TU'],
} as const satisfies Record<string, readonly MainOutcomeTypeKey[]>;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns only the odds of one kind, such as totals
 * or handicaps. Their keys are the ids of their outcome types, such as "over".
 */
export const useFiteredProbs = (
  markets: EventProbabilityMarket[] = EMPTY_ARRAY,
  kind: keyof typeof OUTCOMES_BY_KIND,
  /** The ids of outcome types by their code, such as W1 for a victory of the first team. */
  mainOutcomeTypes: Record<string, number>,
) => {
  const probs = useProbs({ probabilities: { markets } });
  const found = OUTCOMES_BY_KIND[kind].flatMap(
    (mainOutcomeType) => getMainOutcomeProbability({ probs, mainOutcomeTypes, mainOutcomeType }) ?? [],
  );
  return toIdsMap(found, 'outcomeTypeId');
};
