import type { EventProbability, EventProbabilityMarket, OutcomeParameter, TradingStatus } from '../types';
import { type OutcomeTypeName, outcomeTypes } from './outcome-types';
import type { Outlook } from './outlook';
import type { Spread } from './spread';

export interface Offer {
  eventId: number;
  /** What the bookmaker keeps, as a share of the stakes. */
  margin: number;
  lineStep: number;
  /** Points already made: a total below them is decided. */
  made: number;
  tradingStatus: TradingStatus;
}

const LOWEST_ODD = 1.01;
const LINES = 5;

/** The markets that count a match to its very end, overtime included. */
export const marketsToTheEnd: readonly number[] = [105, 106, 107];

/** The displayed market that shows a market's odds. */
const virtualMarketId = (marketId: number) => marketId + 400;

/** Chances as a bookmaker sees them: nothing is out of the question, and no odd falls below the lowest. */
function tempered(chances: readonly number[], margin: number): number[] {
  const possible = chances.map((chance) => Math.max(chance, 0.01));
  const sum = possible.reduce((all, chance) => all + chance, 0);
  const most = 1 / (LOWEST_ODD * (1 + margin));
  const highest = Math.max(...possible) / sum;
  const others = highest > most ? (1 - most) / (1 - highest) : 1;
  return possible.map((chance) => (chance / sum > most ? most : (chance / sum) * others));
}

function oddOf(chance: number, margin: number): number {
  return Math.max(LOWEST_ODD, Math.round(100 / (chance * (1 + margin))) / 100);
}

function linesAround(spread: Spread, step: number, lowest = Number.NEGATIVE_INFINITY): number[] {
  const centre = Math.round((spread.mean - 0.5) / step) * step + 0.5;
  let first = centre - Math.floor(LINES / 2) * step;
  while (first < lowest) first += step;
  return Array.from({ length: LINES }, (_, place) => first + place * step);
}

export function priceMarket(marketId: number, outlook: Outlook, offer: Offer): EventProbabilityMarket {
  const probabilities: EventProbability[] = [];
  const add = (name: OutcomeTypeName, chance: number, value?: number) => {
    const parameters: OutcomeParameter[] =
      value === undefined ? [] : [{ type: 'PARAMETER_VALUE', value: String(value) }];
    probabilities.push({
      eventId: offer.eventId,
      outcomeTypeId: outcomeTypes[name].id,
      virtualMarketId: virtualMarketId(marketId),
      parameters,
      odd: oddOf(chance, offer.margin),
      tradingStatus: offer.tradingStatus,
    });
  };
  const addAll = (names: OutcomeTypeName[], chances: number[]) => {
    names.forEach((name, place) => {
      add(name, chances[place] ?? 0);
    });
  };
  const addLines = (
    names: [OutcomeTypeName, OutcomeTypeName],
    spread: Spread,
    kind: 'total' | 'handicap',
  ) => {
    for (const line of linesAround(spread, offer.lineStep, kind === 'total' ? offer.made : undefined)) {
      const above = spread.above(line);
      const [first = 0, second = 0] = tempered([above, 1 - above], offer.margin);
      add(names[0], first, kind === 'total' ? line : -line);
      add(names[1], second, line);
    }
  };

  const { total, lead } = outlook;
  const [home = 0, draw = 0, away = 0] = tempered([outlook.home, outlook.draw, outlook.away], offer.margin);
  const decided = outlook.home + outlook.away;
  switch (marketId) {
    case 101:
      addLines(['totalOver', 'totalUnder'], total, 'total');
      break;
    case 102:
      addAll(['home', 'draw', 'away'], [home, draw, away]);
      break;
    case 104:
      addLines(['homeHandicap', 'awayHandicap'], lead, 'handicap');
      break;
    case 105:
      // A draw gives the stakes back.
      addAll(
        ['homeOfTwo', 'awayOfTwo'],
        tempered([outlook.home / decided, outlook.away / decided], offer.margin),
      );
      break;
    case 106:
      addLines(['homeHandicapOvertime', 'awayHandicapOvertime'], lead, 'handicap');
      break;
    case 107:
      addLines(['totalOverOvertime', 'totalUnderOvertime'], total, 'total');
      break;
    case 108:
      addAll(['homeOrDraw', 'homeOrAway', 'drawOrAway'], [home + draw, home + away, draw + away]);
      break;
  }
  return { marketId, probabilities };
}

export function sameOdds(one: EventProbabilityMarket, other: EventProbabilityMarket): boolean {
  return (
    one.probabilities.length === other.probabilities.length &&
    one.probabilities.every((probability, place) => {
      const twin = other.probabilities[place];
      return (
        probability.odd === twin?.odd &&
        probability.tradingStatus === twin.tradingStatus &&
        probability.parameters[0]?.value === twin.parameters[0]?.value
      );
    })
  );
}
