import { type Market, outcomeTypeId, type Parameters } from '../markets/market';
import { shareAt, stateIndexAt } from '../play/course';
import { chance } from '../random';
import type { Pair, SportRules } from '../rules';
import type { Outcome, OutcomeParameter, OutcomeResult } from '../types';
import { Book } from './book';
import type { Played } from './played';

const OVERTIME_HANDICAP = 106;

/**
 * Returns whether goals or points in overtime count for bets on this market. Always false for sports without overtime.
 */
export const countsOvertime = (market: Market, rules: SportRules) =>
  market.includesOvertime === true && rules.marketIds.includes(OVERTIME_HANDICAP);

export const isOutcome =
  ({ outcomeTypeId: typeId, parameters }: Outcome) =>
  (other: Outcome) =>
    typeId === other.outcomeTypeId &&
    parameters.length === other.parameters.length &&
    parameters.every(({ type, value }) =>
      other.parameters.some((own) => own.type === type && own.value === value),
    );

const fromWireForm = (parameters: readonly OutcomeParameter[]): Parameters =>
  Object.fromEntries(parameters.map(({ type, value }) => [type.replace('PARAMETER_', ''), value]));

const isSame = (one: Parameters = {}, other: Parameters) =>
  Object.entries(other).every(([name, value]) => String(one[name as keyof Parameters]) === value);

/** Returns the random numbers that decide what the simulation of a match doesn't contain, such as who scored. */
export const drawsOf = (seed: number, matchId: number) => (key: number) => chance(seed, matchId, key, 12);

/** Returns whether a bet on this outcome has won, has lost, or gets its stake back. Call this after the match. */
export function resultOf(
  match: Played,
  market: Market,
  outcome: Outcome,
  { takenAt, endedAt }: { takenAt: number; endedAt: number },
): OutcomeResult {
  const { seed, fixture, rules } = match;
  const course = match.course();
  const includesOvertime = countsOvertime(market, rules);
  // A test can end a match early. In sports with a fixed duration, such as football, the current score then decides the
  // bets. In sports with sets, such as tennis, the score that the match would have had at its end decides them.
  const played = rules.kind === 'timed' ? endedAt - fixture.startsAt : Number.POSITIVE_INFINITY;
  const counted = course
    .slice(0, stateIndexAt(course, played) + 1)
    .filter(({ overtime }) => includesOvertime || !overtime);

  const draw = drawsOf(seed, fixture.id);
  const [home, away] = match.rates;
  const winner: Pair = draw(-1) < home / (home + away) ? [1, 0] : [0, 1];
  const asked = fromWireForm(outcome.parameters);
  const book = new Book({
    rules,
    sides: [fixture.home, fixture.away],
    rates: rules.kind === 'duel' ? winner : match.rates,
    state: counted.at(-1),
    left: 0,
    share: shareAt(course, played),
    incidents: match.incidents(),
    margin: 0,
    includesOvertime,
    taken: course[stateIndexAt(course, takenAt - fixture.startsAt)],
    draw,
  });
  const price = market
    .price(book, asked)
    .find(([type, , own]) => outcomeTypeId(market.id, type) === outcome.outcomeTypeId && isSame(own, asked));
  if (!price) throw new Error(`Nobody knows what became of ${JSON.stringify(outcome)}.`);
  // After the match, the outcome's chance is 1 or 0, or NaN if the stake is returned.
  if (Number.isNaN(price[1])) return 'RETURN';
  return price[1] > 0.5 ? 'WIN' : 'LOST';
}
