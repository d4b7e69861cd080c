import type { Action } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { call, delay, race, select, take } from 'redux-saga/effects';
import { isFinalFailure } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import type { OffsetPage } from '@/api/models/lists';
import type { RootState } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { BetStatus } from '@/core/wire';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import type { BetsRequest } from '../data/requests';
import { getHistoryBets } from '../data/selectors';
import { LONGEST_WORK, PAUSES } from '../data/server';
import { betsHistoryProviderActions } from '../data/slice';
import { requestBets, selectIsSaleNews } from '../data/workflows';
import { selectCurrentCashout } from './selectors';

const { makeCashoutSuccess } = betsHistoryProviderActions;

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
 * Looks up whether a bet was sold, until the server tells: the sold bet, or nothing. `since` and `longest` say how long
 * a running bet may still turn out to be sold. Without them one answer decides.
 */
export function* readSoldBet(betId: string, since = 0, longest = LONGEST_WORK) {
  const { [betId]: known }: ReturnType<typeof getHistoryBets> = yield select(getHistoryBets);
  for (let looks = 0; ; looks++) {
    try {
      const { items }: OffsetPage<Bet> = yield call(requestBets, getRequest(known));
      const bet = items.find(({ id }) => id === betId);
      if (bet?.status === BetStatus.Sold) return bet;
      const isRunning = !bet || bet.status === BetStatus.Current;
      if (!isRunning || Math.abs(Date.now() - since) >= longest) return undefined;
    } catch (error) {
      // There is nothing to say before the server can be reached again. A question that it refuses it always will.
      if (isFinalFailure(error)) return undefined;
    }
    yield call(pauseBeforeRetry, looks, PAUSES);
  }
}

/** In milliseconds. So long the reason of a refusal may wait for the list of bets. */
const LONGEST_LOOK = 2000;

/** Browsers send a sale again by themselves when a connection breaks: of the two, the server refuses the second. */
export function* lookBriefly(betId: string) {
  const { bet }: { bet?: Bet } = yield race({ bet: call(readSoldBet, betId), isLate: delay(LONGEST_LOOK) });
  return bet;
}

/** In milliseconds. So far the list may be behind. */
const LONGEST_LAG = 10_000;

/** He decides on an offer, or hears what became of one. */
const selectIsUserBusy = (state: RootState) => !!selectCurrentCashout(state) || selectIsSaleNews(state);

function* findLate(betId: string) {
  yield call(pauseBeforeRetry, 0, PAUSES);
  const bet: Bet | undefined = yield call(readSoldBet, betId, Date.now(), LONGEST_LAG);
  while (bet && ((yield select(selectIsUserBusy)) as boolean)) yield take('*');
  return bet;
}

/** Goes on after a failure was told. Gives nothing for a bet whose sale the user has heard of meanwhile. */
export function* lookOn(betId: string) {
  const isToldOf = (action: Action) => makeCashoutSuccess.match(action) && action.payload.betId === betId;
  const { bet }: { bet?: Bet } = yield race({ bet: call(findLate, betId), isTold: take(isToldOf) });
  return bet;
}
