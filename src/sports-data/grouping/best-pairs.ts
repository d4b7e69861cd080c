import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import type { ClientFilteredProbs } from '../reference/selectors';
import { getProbabilityParameterValue } from '../vocabulary';

type Pair = [EventProbability, EventProbability];
type MarketWithLines = keyof ClientFilteredProbs;

const isHandicap = (market: MarketWithLines) => market.startsWith('HANDICAP');

const getLine = (outcome: EventProbability) => Number(getProbabilityParameterValue(outcome)?.value);

/** Rounds the difference between two odds, because rounding errors would make 2.1 - 2 and 1.9 - 1.8 different. */
const getGap = ([first, second]: Pair) => Number(Math.abs(first.odd - second.odd).toFixed(2));

/**
 * True if the outcomes are the two sides of one total or handicap, such as over 2.5 and under 2.5, or home -1.5 and
 * away +1.5.
 */
const isOneLine = (market: MarketWithLines, [first, second]: Pair) =>
  (first.parameters ?? []).every(({ type, value }) =>
    second.parameters?.some(
      (other) =>
        other.type === type &&
        (isHandicap(market) ? Number(value) === -Number(other.value) : value === other.value),
    ),
  );

const isBetter = (market: MarketWithLines, pair: Pair, best: Pair) => {
  const [gap, bestGap] = [getGap(pair), getGap(best)];
  if (gap !== bestGap) return gap < bestGap;
  const [{ odd }, { odd: bestOdd }] = [pair[0], best[0]];
  if (isHandicap(market) && odd !== bestOdd) return odd > bestOdd;
  return getLine(pair[0]) < getLine(best[0]);
};

const findBestPair = (market: MarketWithLines, firsts: EventProbability[], seconds: EventProbability[]) => {
  const pairs = firsts.flatMap((first) => seconds.map((second): Pair => [first, second]));
  return pairs
    .filter((pair) => isOneLine(market, pair) && !Number.isNaN(getGap(pair)))
    .reduce<Pair | undefined>(
      (best, pair) => (!best || isBetter(market, pair, best) ? pair : best),
      undefined,
    );
};

const MARKETS: MarketWithLines[] = ['HANDICAP', 'HANDICAP_WITH_OT', 'TOTAL', 'TOTAL_WITH_OT'];

const cutToBestPair = (market: EventProbabilityMarket, sides: ClientFilteredProbs) => {
  const { probabilities } = market;
  for (const name of MARKETS) {
    const [firstId, secondId] = sides[name];
    if (!firstId || !secondId) continue;
    const firsts = probabilities.filter(({ outcomeTypeId }) => outcomeTypeId === firstId);
    const seconds = probabilities.filter(({ outcomeTypeId }) => outcomeTypeId === secondId);
    if (firsts.length + seconds.length !== probabilities.length) continue;
    return { ...market, probabilities: findBestPair(name, firsts, seconds) ?? [] };
  }
  return market;
};

/**
 * The market "Total goals" contains over and under 1.5, over and under 2.5, and so on. Keeps only the pair whose two
 * odds are closest to each other. Does the same for other totals and for handicaps.
 */
export const filterProbabilities = (
  markets: readonly EventProbabilityMarket[],
  sides: ClientFilteredProbs,
): readonly EventProbabilityMarket[] => markets.map((market) => cutToBestPair(market, sides));
