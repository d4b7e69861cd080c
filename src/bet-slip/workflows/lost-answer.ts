import type { PayloadAction } from '@reduxjs/toolkit';
import { call, delay, fork, put, race, select } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { getAccountId } from '@/account/provider/workflows';
import { isFinalFailure } from '@/api/errors';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { tellNotPlaced, tellPlaced } from '../notifications/tell-whether-placed';
import { selectIsBetUnderWay } from '../selectors/slip';
import { LATEST_ARRIVAL, LONGEST_WORK, PAUSES } from '../server/bets';
import { look } from '../server/learn-fate';
import { forgetOldBets, noteFate, readOpenBet, readSentBets, takeCharge } from '../server/sent-bets';
import { basketProviderActions as actions } from '../state/slice';
import type { Fate, SentBet, SubmittedBet } from '../state/state';
import { waitForBetEnd } from './waits';

/** In milliseconds: time to look at least once, when the app was closed or asleep for longer than that. */
const ONE_LOOK = 10_000;
/** The refused copy of a bet may have overtaken it, and the list may be behind. */
const LONGEST_DOUBT = 15_000;

/** Somebody may have set the device's clock meanwhile. */
const getAge = (moment: number) => Math.abs(Date.now() - moment);

const isPast = ({ sentAt, told }: SentBet) =>
  told?.as === 'refused' ? getAge(told.at) >= LONGEST_DOUBT : getAge(sentAt) >= LATEST_ARRIVAL;

function* readUntilKnown(sent: SentBet): Generator<unknown, Fate> {
  for (let looks = 0; ; looks++) {
    const isLast = isPast(sent);
    try {
      const isTaken = (yield call(look, sent)) as boolean | undefined;
      if (isTaken || isLast) return { isTaken };
    } catch (error) {
      // Without a connection there is no list either. A question that the server refuses it always will.
      if (isLast && isFinalFailure(error)) return {};
    }
    yield call(pauseBeforeRetry, looks, isLast ? {} : PAUSES);
  }
}

/** Nobody is kept from betting any longer. */
function* waitForEnd({ sentAt }: SentBet) {
  yield delay(Math.max(LONGEST_WORK - getAge(sentAt), ONE_LOOK));
  if (getAge(sentAt) >= LATEST_ARRIVAL) yield delay(ONE_LOOK);
}

/** Without the server's own answer its list of bets tells what became of the bet. It is never sent again. */
export function* learnFromList(sent: SentBet) {
  const { fate = {} }: { fate?: Fate } = yield race({
    fate: call(readUntilKnown, sent),
    isOver: call(waitForEnd, sent),
  });
  return fate;
}

/** Nobody has told what the bet did to the balance. */
export function* tellFromList(tell: typeof tellPlaced, bet: SubmittedBet) {
  yield put(accountProviderActions.getDefaultAccount());
  const currency: ReturnType<typeof selectAccountCurrencyData> = yield select(selectAccountCurrencyData);
  yield call(tell, bet, currency?.symbol);
}

/** The bet was placed, and the user has been told something else. */
export function* putRight(bet: SubmittedBet) {
  yield call(tellFromList, tellPlaced, bet);
  yield call(waitForBetEnd);
  yield put(actions.removePlacedBet(bet));
}

/** Looks on while the user does something else, and puts right what he has been told. */
export function* followBetSaga({ payload: sent }: PayloadAction<SentBet>) {
  yield call(pauseBeforeRetry, 0, PAUSES);
  const { isTaken }: Fate = yield call(readUntilKnown, sent);
  const isNews = isTaken || (isTaken === false && sent.told?.as !== 'refused');
  const isOpen = !!readOpenBet(sent);
  noteFate(sent, { isTaken: !!isTaken });
  if (!isNews || !isOpen) return;
  if (isTaken) {
    yield call(putRight, sent.bet);
    return;
  }
  yield call(tellFromList, tellNotPlaced, sent.bet);
}

function* resumeBet(noted: SentBet) {
  yield call(takeCharge, noted);
  const sent = readOpenBet(noted);
  if (!sent) return;
  const isUnderWay: boolean = yield select(selectIsBetUnderWay);
  const isOfSlip = sent.bet.outcomeIds.length > 0;
  yield put(sent.told || isUnderWay || !isOfSlip ? actions.followBet(sent) : actions.resumeBet(sent));
}

/** Goes on with the bets during which the last run of the app ended. Later ones are their own tab's. */
export function* resumeInterruptedBets() {
  let accountId: string | undefined;
  while (!accountId) accountId = yield call(getAccountId);
  forgetOldBets(accountId);
  for (const sent of readSentBets(accountId).filter(readOpenBet)) yield fork(resumeBet, sent);
}
