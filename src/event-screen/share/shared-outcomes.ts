import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import type { RootState } from '@/core/store';
import type { HotProbabilityMarketType } from '@/core/wire';
import { selectPageOddsState } from '@/sports-data/events/selectors';
import { filterProbabilities } from '@/sports-data/grouping/best-pairs';
import { selectOutcomes } from '@/sports-data/outcomes/selectors';
import { selectClientFilteredProbsMap, selectMainOutcomeTypes } from '@/sports-data/reference/selectors';
import {
  getMainOutcomeProbability,
  getProbabilityParameterValue,
  HOT_PROBS_MARKETS_OUTCOMES_MAP,
  type HotMarketCell,
} from '@/sports-data/vocabulary';

export interface SharedOutcome extends Pick<HotMarketCell, 'title'> {
  /** Null if the event doesn't have this outcome. */
  odd: number | null;
  outcomeTypeId: number | null;
  /** The value of a handicap or total, such as "2.5". */
  line?: string;
}

/** The outcomes that the user can share, by market. The share panel has a tab for each market, in the same order. */
export type SharedOutcomes = Partial<Record<HotProbabilityMarketType, SharedOutcome[]>>;

const getGroupedProbsEventShare = (
  /** The ids of outcome types by their code, such as W1 for a victory of the first team. */
  mainOutcomeTypes: Record<string, number>,
  /** Odds by the id of their outcome type, such as "home win". */
  probs: Record<string, EventProbability>,
  markets: readonly HotProbabilityMarketType[],
): SharedOutcomes =>
  Object.fromEntries(
    Object.entries(HOT_PROBS_MARKETS_OUTCOMES_MAP)
      .filter(([market]) => markets.some((wanted) => wanted === market))
      .map(([market, cells]) => [
        market,
        cells.map(({ title, outcomeTypesName: [mainOutcomeType] }): SharedOutcome => {
          const found = getMainOutcomeProbability({ probs, mainOutcomeTypes, mainOutcomeType });
          if (!found) return { odd: null, outcomeTypeId: null, title };
          const { odd, outcomeTypeId } = found;
          return { odd, outcomeTypeId, title, line: getProbabilityParameterValue(found)?.value };
        }),
      ]),
  );

/**
 * Returns the odds on the page of an event, grouped by market. The list is empty while users can't bet on the event,
 * because outdated odds must not be shared.
 */
const getCurrentMarkets = (state: RootState, eventId: number) => {
  const markets = new Map<number, EventProbabilityMarket>();
  if (selectPageOddsState(state, eventId) !== 'open') return [];
  for (const { outcomesByKey } of Object.values(selectOutcomes(state, eventId).markets)) {
    for (const outcome of Object.values(outcomesByKey)) {
      const { marketId } = outcome.outcomeTypeData;
      const market = markets.get(marketId) ?? { marketId, probabilities: [] };
      market.probabilities.push(outcome);
      markets.set(marketId, market);
    }
  }
  return [...markets.values()];
};

export const selectSharedOutcomes = (
  state: RootState,
  eventId: number,
  markets: readonly HotProbabilityMarketType[],
) => {
  const shown = filterProbabilities(getCurrentMarkets(state, eventId), selectClientFilteredProbsMap(state));
  const probs = Object.fromEntries(
    shown.flatMap(({ probabilities }) => probabilities.map((odd) => [odd.outcomeTypeId, odd])),
  );
  return getGroupedProbsEventShare(selectMainOutcomeTypes(state), probs, markets);
};
