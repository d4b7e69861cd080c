import dayjs from 'dayjs';
import { call, select } from 'redux-saga/effects';
import { isFinalFailure } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import type { OffsetPage } from '@/api/models/lists';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { BetStatus } from '@/core/wire';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import type { BetsRequest } from '../data/requests';
import { getHistoryBets } from '../data/selectors';
import { LONGEST_WORK, PAUSES } from '../data/server';
import { requestBets } from '../data/workflows';

/** Far more than anybody places within a second. */
const MANY = 100;

/** Narrows the server's list of bets to those that were placed with this one, whatever became of them. */
const getRequest = (bet?: Bet): BetsRequest => {
  const placedAt = bet?.timestamp ? dayjs(bet.timestamp) : undefined;
  return {
    gameVendor: bet?.gameVendor,
    createdFrom: placedAt?.subtract(1, 'second').format(DATE_FORMAT),
    createdTo: placedAt?.add(1, 'second').format(DATE_FORMAT),
    offset: 0,
    limit: MANY,
  };
};

/**
 * Looks up whether a bet was sold, until the server tells: the sold bet, or nothing. `sentAt` is when a sale left that
 * nobody has answered for. Without it the server isn't busy with the sale any more.
 */
export function* readSoldBet(betId: string, sentAt?: number) {
  const { [betId]: known }: ReturnType<typeof getHistoryBets> = yield select(getHistoryBets);
  for (let looks = 0; ; looks++) {
    try {
      const { items }: OffsetPage<Bet> = yield call(requestBets, getRequest(known));
      const bet = items.find(({ id }) => id === betId);
      if (bet?.status === BetStatus.Sold) return bet;
      const isRunning = !bet || bet.status === BetStatus.Current;
      const isBusy = sentAt !== undefined && Math.abs(Date.now() - sentAt) < LONGEST_WORK;
      if (!isRunning || !isBusy) return undefined;
    } catch (error) {
      // There is nothing to say before the server can be reached again. A question that it refuses it always will.
      if (isFinalFailure(error)) return undefined;
    }
    yield call(pauseBeforeRetry, looks, PAUSES);
  }
}
