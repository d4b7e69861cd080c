import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, race } from 'redux-saga/effects';
import { getAccountId } from '@/account/provider/workflows';
import type { Bet } from '@/api/models/bets';
import { getEndOfAnswer, getServerTime } from '@/api/server-time';
import { onDevice } from '@/core/storage/on-device';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { VirtualGameVendor } from '@/core/wire';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import { getBets } from '../server/bets';
import { basketProviderActions as actions } from '../state/slice';
import type { SentBet, SubmittedBet } from '../state/state';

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

/** An equal bet from before the press is another one: people place the same bet twice on purpose. */
function* findBet({ bet, accountId, sentAt, earlierUntil }: SentBet) {
  const answer: SagaReturnType<typeof getBets> = yield call(getBets, {
    accountId,
    gameVendor: VirtualGameVendor.Sportsbook,
    offset: 0,
    limit: bet.items.length + OTHERS,
  });
  const pressedAt = Math.max(getServerTime(answer, sentAt), earlierUntil || 0);
  const placedSince = answer.data.items.filter(({ timestamp }) => Date.parse(timestamp) >= pressedAt);
  const isFound = bet.items.every((item) => placedSince.some((placed) => isSameBet(item, placed)));
  if (isFound) yield put(actions.learnOfBets(getEndOfAnswer(answer)));
  return isFound;
}

/** Whether a server that isn't busy with the bet any more has taken it. Nothing if it can't be asked. */
export function* askWhetherTaken(sent: SentBet): Generator<unknown, boolean | undefined> {
  try {
    return (yield call(findBet, sent)) as boolean;
  } catch {
    return undefined;
  }
}

/** The user waits, and the server may take the bet at any moment. */
const PAUSES = { minInterval: 1000, maxInterval: 5000 };

function* waitUntilFound(sent: SentBet): Generator<unknown, true> {
  for (let looks = 0; ; looks++) {
    try {
      if ((yield call(findBet, sent)) as boolean) return true;
    } catch {
      // Without a connection there is no list either.
    }
    yield call(pauseBeforeRetry, looks, PAUSES);
  }
}

/** In milliseconds. Nobody is kept from betting any longer, and after that only the bets history tells. */
const LONGEST_WAIT = 60_000;
/** Time to look at least once, when the app was closed for longer than that. */
const ONE_LOOK = 10_000;

/** Without the server's own answer its list of bets tells whether the bet was taken. It is never sent again. */
export function* learnWhetherTaken(sent: SentBet) {
  // Somebody may have set the device's clock meanwhile.
  const passed = Math.abs(Date.now() - sent.sentAt);
  const { isFound }: { isFound?: boolean } = yield race({
    isFound: call(waitUntilFound, sent),
    isOver: delay(Math.max(LONGEST_WAIT - passed, ONE_LOOK)),
  });
  return !!isFound;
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
