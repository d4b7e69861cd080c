import { rulesOf, sportIds } from '../rules';
import { combinations } from './combinations';
import { counterMarkets } from './counters';
import { fightMarkets } from './fights';
import { correctScores, goalNumbers, nextGoal, scoreParity, teamTotals, winningMargin } from './goals';
import { mainMarkets } from './main';
import type { Market } from './market';
import { minuteMarkets } from './minutes';
import { halves, maps, periods, quarters, sets } from './parts';
import { playerMarkets } from './players';
import { cardQuestion, goalQuestions, halfQuestions } from './questions';
import { raceMarkets } from './races';
import { setScores } from './set-scores';

/** How many markets a match has: two, most of its sport's markets, or all of them. */
export type Offer = 'little' | 'usual' | 'all';

const points = [...teamTotals, scoreParity, winningMargin];
const fewGoals = [...goalQuestions, nextGoal, ...goalNumbers, ...points, ...correctScores];

/**
 * The markets that nearly all matches have, by sport id. Markets whose odds are shown in lists of matches aren't
 * included.
 */
const usual: Record<number, readonly Market[]> = {
  100: [...fewGoals, ...halves, ...halfQuestions, ...combinations, ...playerMarkets],
  101: [...setScores, ...sets],
  102: [...points, ...quarters],
  103: [...fewGoals, ...periods],
  104: [...setScores, ...sets],
  105: [...setScores, ...maps],
  106: fightMarkets,
  107: fightMarkets,
  110: [...setScores, ...sets],
  111: [...fewGoals, ...periods],
  112: [...points, ...halves],
  114: [...points, ...quarters],
  117: [...setScores, ...sets],
  126: [...fewGoals, ...halves],
  131: [...setScores, ...sets],
  139: [...fewGoals, ...periods],
  142: [...fewGoals, ...halves],
  161: raceMarkets,
};

const FOOTBALL = 100;
const TOTAL = 101;
const onlyInBigMatches = [...minuteMarkets, cardQuestion, ...counterMarkets];

export function mainMarketsOf(sportId: number, offer: Offer): readonly Market[] {
  const { marketIds } = rulesOf(sportId);
  const own = marketIds.flatMap((id) => mainMarkets.find((market) => market.id === id) ?? []);
  return offer === 'little' ? own.filter(({ id }) => id === (own[0]?.id ?? 0) || id === TOTAL) : own;
}

export function moreMarketsOf(sportId: number, offer: Offer): readonly Market[] {
  if (offer === 'little') return [];
  const more = usual[sportId] ?? [];
  return offer === 'all' && sportId === FOOTBALL ? [...more, ...onlyInBigMatches] : more;
}

export const marketsOf = (sportId: number): readonly Market[] => [
  ...mainMarketsOf(sportId, 'all'),
  ...moreMarketsOf(sportId, 'all'),
];

/** All markets, in the order in which the match page shows them. */
export const allMarkets: readonly Market[] = [...new Set([...mainMarkets, ...sportIds.flatMap(marketsOf)])];
