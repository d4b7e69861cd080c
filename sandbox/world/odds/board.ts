import { mainMarketsOf, moreMarketsOf } from '../markets/catalogue';
import { type Market, marketIdOf } from '../markets/market';
import { latestAt, leftAt, shareAt, stateIndexAt } from '../play/course';
import type { MatchState } from '../play/match-state';
import { chance, sway } from '../random';
import type { Pair } from '../rules';
import type {
  EventProbabilities,
  EventProbability,
  EventProbabilityMarket,
  Outcome,
  OutcomeParameter,
  OutcomeResult,
  TradingStatus,
} from '../types';
import { Book } from './book';
import { latestMove, latestMoveOf, moveTime, type Rhythm, turnBefore } from './moves';
import type { Played } from './played';
import { quote, sameOdds, withSettled } from './quotes';
import { countsOvertime, isOutcome, resultOf } from './results';

const LIVE_MOVE = 2_000;
const LINE_MOVE = 20_000;
const HOUR = 3_600_000;

/**
 * True if a side has scored, or a period has begun or ended. All odds must then change at once, because users could
 * otherwise bet on what is already decided.
 */
const changesOdds = (state: MatchState, before: MatchState) =>
  state.phase !== before.phase ||
  state.running !== before.running ||
  state.periods.at(-1) !== before.periods.at(-1);

interface Quoted {
  /**
   * Contains the time of the market's last update and, for some markets, the number of goals, corners and cards so far.
   * The odds are only computed again when this text changes.
   */
  basis: string;
  market: EventProbabilityMarket;
  /**
   * The market with all outcomes that it has offered so far. Outcomes that are no longer offered have the status
   * "settled".
   */
  soFar: EventProbabilityMarket;
}

/**
 * The odds of one match. Markets that are shown in lists of matches are updated regularly. All others are computed on
 * request, with the same result as if they had been updated regularly, too.
 */
export class Board {
  main: EventProbabilities;
  private all: EventProbabilities | undefined;
  private readonly mainMarkets: readonly Market[];
  private readonly moreMarkets: readonly Market[];
  private readonly quoted = new Map<number, Quoted>();
  private readonly tradingStatuses = new Map<number, TradingStatus>();
  private readonly margin: number;
  private time: number;
  private live = false;
  private lastMove = Number.NaN;

  constructor(
    private readonly match: Played,
    time: number,
  ) {
    const { division, id, top } = match.fixture;
    const offer = division.offer ?? (top ? 'all' : 'usual');
    this.mainMarkets = mainMarketsOf(division.sportId, offer);
    this.moreMarkets = moreMarketsOf(division.sportId, offer);
    this.margin = 0.05 + 0.02 * chance(match.seed, id, 1);
    this.time = time;
    this.main = { eventId: id, version: time, timestamp: time, markets: [] };
  }

  /**
   * Computes the match's odds at `time`, but only those that lists of matches show. Returns the ids of the markets
   * whose odds have changed.
   */
  advance(time: number, live: boolean): number[] {
    this.time = time;
    this.live = live;
    const rhythm = this.rhythm();
    const latest = latestMove(rhythm, time);
    const lastScore = this.latest(changesOdds);
    const last = Math.max(moveTime(rhythm, latest), lastScore);
    if (last === this.lastMove) return [];
    this.lastMove = last;

    const count = this.mainMarkets.length;
    const changed = this.mainMarkets.filter((market, index) => {
      const moved = Math.max(moveTime(rhythm, latestMoveOf(rhythm, index, count, latest)), lastScore);
      return this.refresh(market, moved, String(moved));
    });
    if (changed.length > 0) this.collect();
    return changed.map(({ id }) => id);
  }

  /** Deletes the odds of the match from memory. Call this when the match is over. */
  clear(): void {
    this.quoted.clear();
    this.all = undefined;
    this.main = { ...this.main, markets: [] };
  }

  /** Returns the current odds of all markets of this match that are still on offer. */
  full(): EventProbabilities {
    const rhythm = this.rhythm();
    const latest = latestMove(rhythm, this.time);
    const lastScore = this.latest(changesOdds);
    const happened = this.live ? this.countIncidents() : 0;
    this.moreMarkets.forEach((market, index) => {
      const move = turnBefore(index, this.moreMarkets.length, latest);
      const moved = Math.max(moveTime(rhythm, move), lastScore);
      this.refresh(market, moved, `${moved}/${happened}`);
    });

    const markets = [...this.main.markets, ...this.present(this.moreMarkets)];
    const old = this.all;
    if (
      old?.markets.length === markets.length &&
      markets.every((market, index) => market === old.markets[index])
    ) {
      return old;
    }
    const version = Math.max(this.main.version, this.time, (old?.version ?? 0) + 1);
    this.all = { eventId: this.main.eventId, version, timestamp: this.time, markets };
    return this.all;
  }

  /**
   * Returns the markets with every outcome that they have ever offered. Outcomes that are no longer offered have the
   * status "settled". Markets that only the page of the match shows are missing until a client has requested them.
   */
  soFar(): EventProbabilityMarket[] {
    return [...this.quoted.values()].flatMap(({ soFar }) => (soFar.probabilities.length ? soFar : []));
  }

  /** Returns an outcome with its odd, or undefined if it is no longer on offer. */
  find(outcome: Outcome): EventProbability | undefined {
    const market = this.full().markets.find(({ marketId }) => marketId === marketIdOf(outcome.outcomeTypeId));
    return market?.probabilities.find(isOutcome(outcome));
  }

  /**
   * Returns whether a bet on the outcome was won. `takenAt` is the time of the bet: if the user has bet that a player
   * will score, only later goals count. `endedAt` is the end of the match.
   */
  resultOf(outcome: Outcome, takenAt: number, endedAt: number): OutcomeResult {
    const id = marketIdOf(outcome.outcomeTypeId);
    const market = [...this.mainMarkets, ...this.moreMarkets].find((candidate) => candidate.id === id);
    if (!market) throw new Error(`Event ${this.main.eventId} never had the market ${id}.`);
    return resultOf(this.match, market, outcome, { takenAt, endedAt });
  }

  /** Sets an odd and returns the id of its market. */
  setOdd(outcomeTypeId: number, odd: number, parameters: OutcomeParameter[] = []): number {
    const isSameOutcome = (probability: EventProbability) =>
      probability.outcomeTypeId === outcomeTypeId &&
      parameters.every(({ type, value }) =>
        probability.parameters.some((own) => own.type === type && own.value === value),
      );
    const market = this.full().markets.find(({ probabilities }) => probabilities.some(isSameOutcome));
    if (!market) {
      throw new Error(`Event ${this.main.eventId} has no such outcome of type ${outcomeTypeId}.`);
    }
    this.change(market.marketId, (probability) =>
      isSameOutcome(probability) ? { ...probability, odd } : probability,
    );
    return market.marketId;
  }

  setTradingStatus(marketId: number, tradingStatus: TradingStatus): void {
    this.full();
    this.tradingStatuses.set(marketId, tradingStatus);
    this.change(marketId, (probability) => ({ ...probability, tradingStatus }));
  }

  private change(marketId: number, change: (probability: EventProbability) => EventProbability): void {
    const quoted = this.quoted.get(marketId);
    if (!quoted) throw new Error(`Event ${this.main.eventId} has no market ${marketId}.`);
    quoted.market = { marketId, probabilities: quoted.market.probabilities.map(change) };
    quoted.soFar = withSettled(quoted.market, quoted.soFar);
    if (this.mainMarkets.some(({ id }) => id === marketId)) this.collect();
  }

  private collect(): void {
    const markets = this.present(this.mainMarkets).sort((a, b) => a.marketId - b.marketId);
    const version = Math.max(this.main.version + 1, this.time);
    this.main = { eventId: this.main.eventId, version, timestamp: this.time, markets };
  }

  private present(markets: readonly Market[]): EventProbabilityMarket[] {
    return markets.flatMap(({ id }) => {
      const market = this.quoted.get(id)?.market;
      return market?.probabilities.length ? market : [];
    });
  }

  private rhythm(): Rhythm {
    const { seed, fixture } = this.match;
    const gap = this.live ? LIVE_MOVE : LINE_MOVE;
    return { seed, matchId: fixture.id, startsAt: fixture.startsAt, gap };
  }

  private latest(matches: (state: MatchState, before: MatchState) => boolean): number {
    if (!this.live) return Number.NEGATIVE_INFINITY;
    const { startsAt } = this.match.fixture;
    const course = this.match.course();
    return startsAt + latestAt(course, stateIndexAt(course, this.time - startsAt), matches);
  }

  private countIncidents(): number {
    const { share } = this;
    return Object.values(this.match.incidents()).reduce(
      (sum, all) => sum + all.filter((incident) => incident.share <= share).length,
      0,
    );
  }

  /** The share of the regular time that has been played. */
  private get share(): number {
    return shareAt(this.match.course(), this.time - this.match.fixture.startsAt);
  }

  /**
   * Computes the odds of a market at `time`, and returns true if one has changed. `basis` is a text that changes
   * whenever the odds must be computed again, for example after a goal.
   */
  private refresh(market: Market, time: number, basis: string): boolean {
    const old = this.quoted.get(market.id);
    if (old?.basis === basis) return false;
    const fresh = this.price(market, time);
    const same = old ? sameOdds(old.market, fresh) : fresh.probabilities.length === 0;
    const now = old && same ? old : { market: fresh, soFar: withSettled(fresh, old?.soFar) };
    this.quoted.set(market.id, { ...now, basis });
    return !same;
  }

  private price(market: Market, time: number): EventProbabilityMarket {
    const { fixture, rules } = this.match;
    const course = this.live ? this.match.course() : [];
    const played = time - fixture.startsAt;
    const index = stateIndexAt(course, played);
    const state = course[index];
    const includesOvertime = countsOvertime(market, rules);
    if (state?.overtime && !includesOvertime) return { marketId: market.id, probabilities: [] };

    const book = new Book({
      rules,
      sides: [fixture.home, fixture.away],
      rates: this.opinion(market.id, time),
      state,
      left: state ? leftAt(course, index, played) : 1,
      share: state ? this.share : 0,
      incidents: state ? this.match.incidents() : {},
      margin: this.margin,
      includesOvertime,
    });
    const tradingStatus = this.tradingStatuses.get(market.id) ?? 'PROBABILITY_TRADING';
    return quote(market, book, { eventId: fixture.id, tradingStatus });
  }

  /**
   * Returns how many goals or points the bookmaker expects from each side. These numbers change slowly, and differ a
   * little between markets.
   */
  private opinion(marketId: number, time: number): Pair {
    const { seed, fixture, rules, rates } = this.match;
    const played = time - fixture.startsAt;
    const drift = Math.sin((played / HOUR + chance(seed, fixture.id, 5) * 8) * (Math.PI / 4)) * 0.15;
    const guess = (rate: number, side: number) =>
      rate * Math.exp(rules.contrast * (drift * side + 0.1 * sway(seed, fixture.id, marketId, played, side)));
    return [guess(rates[0], 1), guess(rates[1], -1)];
  }
}
