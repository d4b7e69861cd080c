import type { SagaReturnType } from 'redux-saga/effects';
import type { Bet } from '@/api/models/bets';
import { getServerTime } from '@/api/server-time';
import { VirtualGameVendor } from '@/core/wire';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import type { SentBet, SubmittedBet } from '../state/state';
import { getBets } from './bets';

const getOutcomeKeys = ({ outcomes = [] }: Bet) =>
  outcomes.map(({ event, ...probability }) =>
    event ? getBasketOutcomeKey({ event, probability }) : undefined,
  );

const isSameBet = ({ outcomeKeys, ...sent }: SubmittedBet['items'][number], bet: Bet) => {
  const keys = getOutcomeKeys(bet);
  return (
    bet.betType === sent.betType &&
    bet.bet === sent.stake &&
    keys.length === outcomeKeys.length &&
    outcomeKeys.every((key) => keys.includes(key))
  );
};

/** Other bets may have been placed since, on another device say. */
const OTHERS = 15;

type Sought = Pick<SentBet, 'accountId' | 'sentAt' | 'earlierUntil'> & { bet: Pick<SubmittedBet, 'items'> };

/** The list in which the bet would be. */
export const getLatestBets = ({ accountId, bet }: Sought) =>
  getBets({
    accountId,
    gameVendor: VirtualGameVendor.Sportsbook,
    offset: 0,
    limit: bet.items.length + OTHERS,
  });

/**
 * Whether the server has taken the bet, as far as its list tells. An equal one from before the press is another one:
 * people place the same bet twice on purpose.
 */
export const isListed = (
  { bet, sentAt, earlierUntil }: Sought,
  answer: SagaReturnType<typeof getBets>,
): boolean | undefined => {
  const { items, hasMore } = answer.data;
  const pressedAt = Math.max(getServerTime(answer, sentAt), earlierUntil || 0);
  const later = items.filter(({ timestamp }) => Date.parse(timestamp) >= pressedAt);
  if (bet.items.every((item) => later.some((placed) => isSameBet(item, placed)))) return true;

  const earlier = items.filter(({ timestamp }) => Date.parse(timestamp) < pressedAt);
  const isWhole = !hasMore || earlier.length > 0;
  // Something about it may have been unreadable.
  const isAnyLike = items.some(
    (placed) =>
      !earlier.includes(placed) &&
      (Number.isNaN(placed.bet) || bet.items.some(({ stake }) => stake === placed.bet)),
  );
  return isWhole && !isAnyLike ? false : undefined;
};
