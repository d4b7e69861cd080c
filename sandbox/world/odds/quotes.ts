import { type Market, outcomeTypeId, type Parameters, virtualMarketId } from '../markets/market';
import type { EventProbability, EventProbabilityMarket, OutcomeParameter, TradingStatus } from '../types';
import type { Book } from './book';
import { isOpen, oddOf } from './fair';
import { isOutcome } from './results';

const inWireForm = (parameters: Parameters = {}): OutcomeParameter[] =>
  Object.entries(parameters).map(([name, value]) => ({ type: `PARAMETER_${name}`, value: String(value) }));

/** Returns a market with its odds. The list of odds is empty if all outcomes are decided. */
export function quote(
  market: Market,
  book: Book,
  { eventId, tradingStatus }: { eventId: number; tradingStatus: TradingStatus },
): EventProbabilityMarket {
  const probabilities = market
    .price(book)
    .filter(([, chance]) => isOpen(chance))
    .map(
      ([type, chance, parameters]): EventProbability => ({
        eventId,
        outcomeTypeId: outcomeTypeId(market.id, type),
        virtualMarketId: virtualMarketId(market.id),
        parameters: inWireForm(parameters),
        odd: oddOf(chance, book.view.margin),
        tradingStatus,
      }),
    );
  return { marketId: market.id, probabilities };
}

/**
 * Returns the market with all outcomes that it has offered so far. Outcomes that are no longer offered have the status
 * "settled".
 */
export function withSettled(
  market: EventProbabilityMarket,
  before?: EventProbabilityMarket,
): EventProbabilityMarket {
  const gone = before?.probabilities.filter((odd) => !market.probabilities.some(isOutcome(odd))) ?? [];
  if (gone.length === 0) return market;
  const settled = gone.map((odd) => ({ ...odd, tradingStatus: 'PROBABILITY_SETTLED' as const }));
  return { ...market, probabilities: [...market.probabilities, ...settled] };
}

export function sameOdds(one: EventProbabilityMarket, other: EventProbabilityMarket): boolean {
  return (
    one.probabilities.length === other.probabilities.length &&
    one.probabilities.every((probability, oddIndex) => {
      const twin = other.probabilities[oddIndex];
      return (
        probability.odd === twin?.odd &&
        probability.tradingStatus === twin.tradingStatus &&
        probability.outcomeTypeId === twin.outcomeTypeId &&
        probability.parameters.every(({ value }, index) => value === twin.parameters[index]?.value)
      );
    })
  );
}
