import type { Fixture } from './calendar/calendar';
import { forecast } from './odds/forecast';
import { marketsToTheEnd, priceMarket, sameOdds } from './odds/markets';
import { latestMove, latestMoveOf, moveTime } from './odds/moves';
import { playMatch } from './play/course';
import type { Moment } from './play/moment';
import { chance, Dice, sway } from './random';
import { type Pair, rulesOf, type SportRules } from './rules';
import type {
  EventProbability,
  EventProbabilityMarket,
  EventStatus,
  OutcomeParameter,
  TradingStatus,
} from './types';

const LIVE_MOVE = 2_000;
const LINE_MOVE = 20_000;
const PAUSE_AFTER_GOAL = 8_000;
const PAUSE = 10_000;
const PAUSE_EVERY = 8 * 60_000;
const HOUR = 3_600_000;

export interface MatchChange {
  marketIds: number[];
  statistics: boolean;
  event: boolean;
}

/**
 * One match from the day it is on the line to its end.
 *
 * All of it follows from the seed, the fixture and the time, never from the steps by which that time was
 * reached: a world that has run for hours and one started just now agree.
 */
export class Match {
  status: EventStatus = 'EVENT_OPEN';
  live = false;
  version: number;
  pricedAt: number;
  markets: EventProbabilityMarket[] = [];
  /** How the match stands; nothing before its start. */
  moment: Moment | undefined;
  private readonly rules: SportRules;
  private readonly rates: Pair;
  private readonly margin: number;
  private course: Moment[] = [];
  private place = 0;
  /** Milliseconds from the start to the last goal or the like. */
  private upsetAt = 0;
  private lastMove = Number.NaN;
  private shownSecond = -1;
  private ownStatus: EventStatus = 'EVENT_OPEN';
  private readonly marketTimes = new Map<number, number>();
  private readonly tradingStatuses = new Map<number, TradingStatus>();

  constructor(
    private readonly seed: number,
    readonly fixture: Fixture,
    /** How far the match has been played. */
    private time: number,
  ) {
    this.rules = rulesOf(fixture.division.sportId);
    this.margin = 0.05 + 0.02 * chance(seed, fixture.id, 1);
    const strength = (competitorId: number) => sway(seed, competitorId) * this.rules.contrast;
    const edge = strength(fixture.home.id) - strength(fixture.away.id);
    this.rates = [this.rules.rates[0] * Math.exp(edge), this.rules.rates[1] * Math.exp(-edge)];
    this.version = time;
    this.pricedAt = time;
    this.play(time);
    this.version = time;
  }

  get ended(): boolean {
    return this.status === 'EVENT_ENDED';
  }

  /** Milliseconds on the match clock, if the sport has one. */
  get clock(): number | undefined {
    const { moment, rules } = this;
    if (moment?.clock === undefined || rules.kind !== 'timed') return undefined;
    const run = moment.running && !this.ended ? this.time - this.fixture.startsAt - moment.at : 0;
    return Math.max(0, rules.clock === 'remaining' ? moment.clock - run : moment.clock + run);
  }

  get clockRunsDown(): boolean {
    return this.rules.kind === 'timed' && this.rules.clock === 'remaining';
  }

  /** Brings the match to `time` and tells what that changed. */
  play(time: number): MatchChange | undefined {
    if (this.ended) return undefined;
    this.time = time;
    const before = this.moment;
    const started = time >= this.fixture.startsAt;
    if (started) this.follow(time);

    const status = this.statusAt(time);
    const event = status !== this.ownStatus || started !== this.live;
    if (event) this.status = status;
    this.ownStatus = status;
    this.live = started;
    if (this.ended) {
      this.markets = [];
      this.course = [];
      return { marketIds: [], statistics: true, event: true };
    }

    const second = Math.floor((this.clock ?? -1000) / 1000);
    const statistics = this.moment !== before || second !== this.shownSecond;
    this.shownSecond = second;
    const marketIds = this.moveOdds(time);
    return event || statistics || marketIds.length > 0 ? { marketIds, statistics, event } : undefined;
  }

  setStatus(status: EventStatus): void {
    this.status = status;
    if (this.ended) this.markets = [];
  }

  setTradingStatus(marketId: number, tradingStatus: TradingStatus, time: number): void {
    this.tradingStatuses.set(marketId, tradingStatus);
    this.change(time, (probability, market) =>
      market.marketId === marketId ? { ...probability, tradingStatus } : probability,
    );
  }

  /** Gives the id of the market that holds the outcome. */
  setOdd(
    outcomeTypeId: number,
    odd: number,
    parameters: OutcomeParameter[] | undefined,
    time: number,
  ): number {
    const isMeant = (probability: EventProbability) =>
      probability.outcomeTypeId === outcomeTypeId &&
      (!parameters ||
        parameters.every(({ type, value }) =>
          probability.parameters.some((own) => own.type === type && own.value === value),
        ));
    const market = this.markets.find(({ probabilities }) => probabilities.some(isMeant));
    if (!market) throw new Error(`Event ${this.fixture.id} has no such outcome of type ${outcomeTypeId}.`);
    this.change(time, (probability) => (isMeant(probability) ? { ...probability, odd } : probability));
    return market.marketId;
  }

  private change(
    time: number,
    change: (probability: EventProbability, market: EventProbabilityMarket) => EventProbability,
  ): void {
    this.markets = this.markets.map((market) => ({
      ...market,
      probabilities: market.probabilities.map((probability) => change(probability, market)),
    }));
    this.touch(time);
  }

  private touch(time: number): void {
    this.version = Math.max(this.version + 1, time);
    this.pricedAt = time;
  }

  /** Finds the moment that `time` falls into. */
  private follow(time: number): void {
    if (this.course.length === 0) {
      this.course = playMatch(this.rules, this.rates, new Dice(this.seed, this.fixture.id));
    }
    const played = time - this.fixture.startsAt;
    let next = this.course[this.place + 1];
    while (next && next.at <= played) {
      this.place += 1;
      if (next.upset) this.upsetAt = next.at;
      next = this.course[this.place + 1];
    }
    this.moment = this.course[this.place];
  }

  private statusAt(time: number): EventStatus {
    const { startsAt, id } = this.fixture;
    if (time < startsAt) return 'EVENT_OPEN';
    if (this.place === this.course.length - 1) return 'EVENT_ENDED';
    if (this.upsetAt > 0 && time < startsAt + this.upsetAt + PAUSE_AFTER_GOAL) return 'EVENT_SUSPENDED';
    const round = Math.floor((time - startsAt) / PAUSE_EVERY);
    const pause = startsAt + (round + chance(this.seed, id, round, 2) * 0.9) * PAUSE_EVERY;
    return time >= pause && time < pause + PAUSE ? 'EVENT_SUSPENDED' : 'EVENT_TRADING';
  }

  private moveOdds(time: number): number[] {
    const { marketIds } = this.rules;
    const { id, startsAt } = this.fixture;
    const rhythm = { seed: this.seed, matchId: id, startsAt, gap: this.live ? LIVE_MOVE : LINE_MOVE };
    const latest = latestMove(rhythm, time);
    const upset = this.live ? startsAt + this.upsetAt : Number.NEGATIVE_INFINITY;
    const last = Math.max(moveTime(rhythm, latest), upset);
    if (last === this.lastMove) return [];
    this.lastMove = last;

    const changed = marketIds.filter((marketId, place) => {
      const move = latestMoveOf(rhythm, place, marketIds.length, latest);
      const moved = Math.max(moveTime(rhythm, move), upset);
      if (this.marketTimes.get(marketId) === moved) return false;
      this.marketTimes.set(marketId, moved);
      return this.offer(marketId, moved);
    });
    if (changed.length > 0) this.touch(time);
    return changed;
  }

  /** Prices the market as the bookmaker saw the match at `time`. True when that changed an odd. */
  private offer(marketId: number, time: number): boolean {
    const { rules, fixture } = this;
    const played = time - fixture.startsAt;
    let place = this.place;
    while (place > 0 && (this.course[place]?.at ?? 0) > played) place -= 1;
    const moment = this.live ? this.course[place] : undefined;
    const next = this.course[place + 1];
    const index = this.markets.findIndex((market) => market.marketId === marketId);
    const toTheEnd = marketsToTheEnd.includes(marketId) && rules.marketIds.includes(106);
    if (moment?.overtime && !toTheEnd) {
      if (index >= 0) this.markets = this.markets.toSpliced(index, 1);
      return index >= 0;
    }

    const passed = moment && next ? (played - moment.at) / (next.at - moment.at || 1) : 0;
    const left = moment && next ? moment.left + (next.left - moment.left) * passed : 1;
    const standing = moment ?? { score: [0, 0] as const, periods: [] };
    const outlook = forecast(rules, this.opinion(marketId, time), standing, left, toTheEnd);
    const made = standing.periods.reduce((sum, [home, away]) => sum + home + away, 0);
    const market = priceMarket(marketId, outlook, {
      eventId: fixture.id,
      margin: this.margin,
      lineStep: rules.lineStep,
      made,
      tradingStatus: this.tradingStatuses.get(marketId) ?? 'PROBABILITY_TRADING',
    });
    const old = this.markets[index];
    if (old && sameOdds(old, market)) return false;
    this.markets = old
      ? this.markets.with(index, market)
      : [...this.markets, market].sort((a, b) => a.marketId - b.marketId);
    return true;
  }

  /** The rates as the bookmaker guesses them: a slow drift, and a little unrest in each market. */
  private opinion(marketId: number, time: number): Pair {
    const { id, startsAt } = this.fixture;
    const { contrast } = this.rules;
    const played = time - startsAt;
    const drift = Math.sin((played / HOUR + chance(this.seed, id, 5) * 8) * (Math.PI / 4)) * 0.15;
    const guess = (rate: number, side: number) =>
      rate * Math.exp(contrast * (drift * side + 0.1 * sway(this.seed, id, marketId, played, side)));
    return [guess(this.rates[0], 1), guess(this.rates[1], -1)];
  }
}
