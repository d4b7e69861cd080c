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
import { requestBets } from '../data/workflows';

/** So long the server may still be busy with a sale whose answer was lost: during a match it takes its time. */
const LONGEST_SALE = 10_000;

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
 * Looks a bet up whose sale nobody has answered for, until the server tells: the sold bet, or nothing if it wasn't.
 * With `isAnswered` the server has failed, and isn't busy with the sale any more.
 */
export function* readSoldBet(betId: string, isAnswered: boolean) {
  const sentAt = Date.now();
  const { [betId]: known }: ReturnType<typeof getHistoryBets> = yield select(getHistoryBets);
  for (let failures = 0; ; ) {
    try {
      const { items }: OffsetPage<Bet> = yield call(requestBets, getRequest(known));
      const bet = items.find(({ id }) => id === betId);
      if (bet?.status === BetStatus.Sold) return bet;
      const isRunning = !bet || bet.status === BetStatus.Current;
      if (isAnswered || !isRunning || Math.abs(Date.now() - sentAt) >= LONGEST_SALE) return undefined;
      failures = 0;
    } catch (error) {
      // There is nothing to say before the server can be reached again. A question that it refuses it always will.
      if (isFinalFailure(error)) return undefined;
      failures++;
    }
    yield call(pauseBeforeRetry, failures);
  }
}
