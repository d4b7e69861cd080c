import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, race } from 'redux-saga/effects';
import { getAccountId } from '@/account/provider/workflows';
import { getEndOfAnswer } from '@/api/server-time';
import { onDevice } from '@/core/storage/on-device';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { LONGEST_WORK, PAUSES } from '../server/bets';
import { getLatestBets, isListed } from '../server/listed-bets';
import { basketProviderActions as actions } from '../state/slice';
import type { SentBet } from '../state/state';

/** Whether the server has taken the bet, as soon as its list of bets comes. Nothing if the list can't tell. */
export function* readWhetherTaken(sent: SentBet): Generator<unknown, boolean | undefined> {
  for (let failures = 0; ; failures++) {
    try {
      const answer = (yield call(getLatestBets, sent)) as SagaReturnType<typeof getLatestBets>;
      const isTaken = isListed(sent, answer);
      if (isTaken) yield put(actions.learnOfBets(getEndOfAnswer(answer)));
      return isTaken;
    } catch {
      // Without a connection there is no list either.
    }
    yield call(pauseBeforeRetry, failures, PAUSES);
  }
}

/** In milliseconds: time to look at least once, when the app was closed or asleep for longer than that. */
const ONE_LOOK = 10_000;
/** So long a network may still deliver what was sent. A bet that isn't listed after that wasn't placed. */
const LATEST_ARRIVAL = 300_000;

/** Somebody may have set the device's clock meanwhile. */
const getAge = ({ sentAt }: SentBet) => Math.abs(Date.now() - sentAt);

function* readUntilKnown(sent: SentBet): Generator<unknown, boolean | undefined> {
  for (let looks = 0; ; looks++) {
    const isOver = getAge(sent) >= LATEST_ARRIVAL;
    const isTaken = (yield call(readWhetherTaken, sent)) as boolean | undefined;
    if (isTaken || isOver) return isTaken;
    yield call(pauseBeforeRetry, looks, PAUSES);
  }
}

/** Nobody is kept from betting any longer, and after that only the bets history tells. */
function* waitForEnd(sent: SentBet) {
  yield delay(Math.max(LONGEST_WORK - getAge(sent), ONE_LOOK));
  if (getAge(sent) >= LATEST_ARRIVAL) yield delay(ONE_LOOK);
}

/**
 * Without the server's own answer its list of bets tells whether the bet was taken. It is never sent again. Nothing if
 * nobody knows.
 */
export function* learnWhetherTaken(sent: SentBet) {
  const { isTaken }: { isTaken?: boolean } = yield race({
    isTaken: call(readUntilKnown, sent),
    isOver: call(waitForEnd, sent),
  });
  return isTaken;
}

/** It outlives the app. */
const kept = onDevice<SentBet>('submittedBet');

export const keepBet = kept.keep;

const isKept = ({ sentAt }: SentBet) => kept.read()?.sentAt === sentAt;

/** Not if another tab has sent a later one, or has told what became of this one: then nobody here need. */
export const forgetBet = (sent: SentBet) => {
  const isNews = isKept(sent);
  if (isNews) kept.forget();
  return isNews;
};

/** Goes on with the bet during which the last run of the app ended. Later ones are their own tab's. */
export function* resumeInterruptedBet() {
  let accountId: string | undefined;
  while (!accountId) accountId = yield call(getAccountId);
  const sent = kept.read();
  if (sent?.bet?.items?.length && sent.accountId === accountId) {
    yield put(actions.resumeBet(sent as SentBet));
  }
}

/** The same user may have the app open in several tabs, and the one that placed the bet may still hear of it. */
export function* waitUntilToldElsewhere(sent: SentBet) {
  while (isKept(sent)) yield delay(1000);
  return true;
}
