import type { BasketOutcome } from '@/api/models/basket';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { toIdsMap } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';

/**
 * Outcomes by the key from `getBasketOutcomeKey`. Their largest stake, `maxBet`, is for example in euros, not in cents.
 */
export type OutcomesMap = Record<string, BasketOutcome>;

export const adjustMaxBet = (outcome: BasketOutcome): BasketOutcome => ({
  ...outcome,
  maxBet: adjustAmountForFrontend(outcome.maxBet),
});

export const basketOutcomesListToMap = (outcomes: readonly BasketOutcome[]): OutcomesMap =>
  Object.fromEntries(outcomes.map((outcome) => [getBasketOutcomeKey(outcome), outcome]));

export const basketOutcomesMapToId = (outcomes: OutcomesMap): Partial<OutcomesMap> =>
  toIdsMap(Object.values(outcomes));

export const retainBasketOutcomeByIds = ({
  outcomesIds,
  outcomesMap,
}: {
  outcomesIds: readonly string[];
  outcomesMap: OutcomesMap;
}) => {
  for (const [key, { id }] of Object.entries(outcomesMap)) {
    if (!outcomesIds.includes(id)) delete outcomesMap[key];
  }
};

/**
 * Replaces the outcomes in `outcomesMap` by those of the bet slip that the server has sent. Unchanged outcomes stay the
 * same objects, so that their cards don't re-render.
 */
export const computeBasketOutcomesMap = ({
  outcomesList,
  outcomesMap,
}: {
  outcomesList: readonly BasketOutcome[];
  outcomesMap: OutcomesMap;
}) => {
  const given = basketOutcomesListToMap(outcomesList.map(adjustMaxBet));
  for (const [key, outcome] of Object.entries(given)) {
    if (!isEqual(outcomesMap[key], outcome)) outcomesMap[key] = outcome;
  }
  for (const key of Object.keys(outcomesMap)) if (!(key in given)) delete outcomesMap[key];
};
