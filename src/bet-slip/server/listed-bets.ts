import type { SagaReturnType } from 'redux-saga/effects';
import type { Bet, BetOutcome } from '@/api/models/bets';
import { getServerTime } from '@/api/server-time';
import { VirtualGameVendor } from '@/core/wire';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import type { SentBet, SubmittedBet } from '../state/state';
import { getBets, LATEST_ARRIVAL } from './bets';

type Item = SubmittedBet['items'][number];

/** Empty if it can't be read. Without parameters that can't, it is the beginning of the key. */
const readKey = ({ event, ...probability }: BetOutcome) =>
  event?.id && probability.outcomeTypeId ? getBasketOutcomeKey({ event, probability }) : '';

export const isSameBet = ({ outcomeKeys, betType, stake }: Item, bet: Bet) => {
  const keys = (bet.outcomes ?? []).map(readKey);
  return (
    bet.betType === betType &&
    bet.bet === stake &&
    keys.length === outcomeKeys.length &&
    outcomeKeys.every((key) => keys.includes(key))
  );
};

/** Something about it may have been unreadable. */
const isLike = ({ outcomeKeys, stake }: Item, bet: Bet) =>
  (Number.isNaN(bet.bet) || bet.bet === stake) &&
  (bet.outcomes ?? []).every((outcome) => outcomeKeys.some((key) => key.startsWith(readKey(outcome))));

const toSecond = (moment: number) => Math.floor(moment / 1000);

type Answer = SagaReturnType<typeof getBets>;

/**
 * How many seconds after the press a bet was placed, by the server's clock: some tell whole ones. Less than 0 for one that
 * was there before, and not a number if it can't be read.
 */
const getDelayReader = ({ sentAt, earlier }: SentBet, answer: Answer) => {
  const pressedAt = toSecond(getServerTime(answer, sentAt));
  return ({ id, timestamp }: Bet) =>
    earlier.includes(id) ? -1 : toSecond(Date.parse(timestamp)) - pressedAt;
};

const LONGEST_DELAY = toSecond(LATEST_ARRIVAL);

/** Single bets that left together are listed one by one. Empty unless all of them are there. */
const findOwn = (sent: SentBet, listed: readonly Bet[], answer: Answer) => {
  const readDelay = getDelayReader(sent, answer);
  const isInTime = (bet: Bet) => readDelay(bet) >= 0 && readDelay(bet) <= LONGEST_DELAY;
  const own: Bet[] = [];
  for (const item of sent.bet.items) {
    // The latest stand first.
    const found = listed.findLast((bet) => !own.includes(bet) && isInTime(bet) && isSameBet(item, bet));
    if (!found) return [];
    own.push(found);
  }
  return own;
};

/** First those that were placed, then those that the user waits for, the last one first, then who is given up soon. */
const TURNS = ['placed', undefined, 'refused', 'unknown'];

const compareTurns = (one: SentBet, other: SentBet) => {
  const turns = TURNS.indexOf(one.told?.as) - TURNS.indexOf(other.told?.as);
  return turns || (one.id < other.id === !!one.told ? -1 : 1);
};

/**
 * Finds sent bets in the server's list, which gives the latest first. People place the same one twice on purpose, so
 * what is listed counts for one of theirs only, and for the same one from then on.
 */
export const findListed = (bets: readonly SentBet[], answer: Answer) => {
  const known = bets.flatMap(({ listedAs = [] }) => listedAs);
  const found = bets.filter(({ listedAs }) => listedAs);
  let left = answer.data.items.filter(({ id }) => !known.includes(id));
  for (const sent of bets.filter(({ listedAs }) => !listedAs).sort(compareTurns)) {
    const own = findOwn(sent, left, answer);
    left = left.filter((bet) => !own.includes(bet));
    if (own.length > 0) found.push({ ...sent, listedAs: own.map(({ id }) => id) });
  }
  return { found, left };
};

/** Whether the list would hold the bet, and what is left of it can't be the bet, however little of that can be read. */
export const isMissing = (sent: SentBet, left: readonly Bet[], answer: Answer) => {
  const { items, hasMore } = answer.data;
  const readDelay = getDelayReader(sent, answer);
  const isEarlier = (bet: Bet) => readDelay(bet) < 0;
  const isOther = (bet: Bet) => isEarlier(bet) || readDelay(bet) > LONGEST_DELAY;
  const mayBeIt = (bet: Bet) => !isOther(bet) && sent.bet.items.some((item) => isLike(item, bet));
  return (!hasMore || items.some(isEarlier)) && !left.some(mayBeIt);
};

/** Other bets may have been placed since, on another device say. */
const OTHERS = 15;

/** The list in which the bet would be. */
export const getLatestBets = (accountId: string, sent: readonly SentBet[]) =>
  getBets({
    accountId,
    gameVendor: VirtualGameVendor.Sportsbook,
    offset: 0,
    limit: sent.flatMap(({ bet }) => bet.items).length + OTHERS,
  });
