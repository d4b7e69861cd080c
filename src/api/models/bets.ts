import {
  type BetCreationMethod,
  type BetOutcomeStatus,
  type BetSaveAny,
  BetStatus,
  type BetType,
  type VirtualGameVendor,
} from '@/core/wire';
import {
  flag,
  list,
  moment,
  number,
  numberOrZero,
  oneOf,
  optional,
  or,
  orDash,
  orNull,
  type Reading,
  record,
  type TypeOf,
  text,
  wholeList,
} from '../records';
import type { OutcomeIdentifier } from './basket';
import { basicStatistics, competitorFields } from './events';
import { outcomeParameter } from './odds';

/** Only `home` tells the sides. */
const betCompetitor = record({ ...competitorFields, id: or(number, 0) });

export const betEvent = record({
  id: or(number, 0),
  /** 0 for an unknown one. */
  sportId: or(number, 0),
  tournamentName: optional(text),
  /** Empty if it can't be read. */
  eventDate: or(moment, ''),
  live: optional(flag),
  competitors: or(list(betCompetitor), []),
  /** Nothing before there is a live score. */
  basicStatistics: optional(orNull(basicStatistics)),
});
export type BetEvent = TypeOf<typeof betEvent>;

export const betOutcome = record({
  coefficient: orDash,
  /** Bet on while the event was live. */
  live: or(flag, false),
  status: optional(oneOf<BetOutcomeStatus>()),
  outcomeTypeId: or(number, 0),
  outcomeCategoryId: optional(orNull(number)),
  virtualMarketId: optional(orNull(number)),
  parameters: optional(wholeList(outcomeParameter)),
  event: optional(orNull(betEvent)),
});
export type BetOutcome = TypeOf<typeof betOutcome>;

const anyBet = record({
  id: text,
  /** The number the user knows it by. */
  betNumber: optional(number),
  accountId: optional(text),
  betType: or(oneOf<BetType>(), '' as BetType),
  status: or(oneOf<BetStatus>(), BetStatus.Unknown),
  gameVendor: optional(oneOf<VirtualGameVendor>()),
  /** The stake. */
  bet: orDash,
  /** What was won, returned or paid for the bet. */
  amount: orDash,
  coefficient: orDash,
  coefMultiplier: optional(orNull(number)),
  /** How many outcomes stand in each bet of a system. */
  systemSize: optional(number),
  /** Played from the bonus balance. */
  bonusWallet: optional(flag),
  appliedCouponId: optional(orNull(text)),
  currencyId: optional(number),
  /** When it was placed; empty if it can't be read. */
  timestamp: or(moment, ''),
  /** Bets on other games may have none. */
  outcomes: optional(list(betOutcome)),
});
export type Bet = TypeOf<typeof anyBet>;

const BRING_NOTHING: readonly BetStatus[] = [BetStatus.Current, BetStatus.Lost];

/** Listed whatever of it can't be read, but for its id. Amounts are in hundredths of the currency. */
export const bet: Reading<Bet> = (value) => {
  const given = anyBet(value);
  // Both bring 0, which may have been left out.
  return given && Number.isNaN(given.amount) && BRING_NOTHING.includes(given.status)
    ? { ...given, amount: 0 }
    : given;
};

export const betsStatisticsItem = record({
  betType: oneOf<BetType>(),
  amount: numberOrZero,
  count: numberOrZero,
});
export type BetsStatisticsItem = TypeOf<typeof betsStatisticsItem>;

/** They are summed up: with one less, the sum would be wrong. */
export const betsStatistics = record({ items: wholeList(betsStatisticsItem) });

/** An outcome of the basket, or one that is bet on without it. */
export type NewBetOutcome =
  { outcomeId: string; coefficient: number } | { outcomeCompositeId: OutcomeIdentifier; coefficient: number };

export interface NewBetItem {
  outcomes: NewBetOutcome[];
  /** 0 for single bets and accumulators. */
  systemSize: number;
  /** The stake in hundredths of the currency, a whole number. */
  bet: number;
  betType: BetType;
  bonusWallet: boolean;
}

export interface NewBetList {
  accountId: string;
  /** What to do about odds that have changed. */
  saveAny: BetSaveAny;
  items: NewBetItem[];
  appliedCouponId?: string | null;
  /** The bonus on an accumulator. */
  coefMultiplier?: number;
  betCreationMethod?: BetCreationMethod;
  locale?: string;
}

/** What the server pays for a bet now. One that can't be read ends the offer before it. */
export const cashoutUpdate = record({
  betId: text,
  accountId: text,
  /** In hundredths of the currency. */
  amount: orDash,
  /** The offer no longer holds. */
  outdated: optional(or(flag, true)),
});
export type CashoutUpdate = TypeOf<typeof cashoutUpdate>;

export const cashoutMessage = record({ cashoutUpdate: optional(cashoutUpdate) });
export type CashoutMessage = TypeOf<typeof cashoutMessage>;

export interface BetSale {
  accountId: string;
  betId: string;
  /** The offered amount, in hundredths. */
  cashoutAmount: number;
}

export const soldBet = record({ betId: text });
export type SoldBet = TypeOf<typeof soldBet>;
