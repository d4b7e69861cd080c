import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, race, select } from 'redux-saga/effects';
import { selectAccountId } from '@/account/provider/selectors';
import type { Bet } from '@/api/models/bets';
import { getEndOfAnswer, getServerTime } from '@/api/server-time';
import { selectStorage, storageProviderActions } from '@/core/storage';
import type { RootState } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { jsonParse } from '@/core/utils/json';
import { VirtualGameVendor } from '@/core/wire';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { getBets } from '../server/bets';
import { basketProviderActions as actions } from '../state/slice';
import type { SubmittedBet } from '../state/state';

/** A bet that the server may have taken or not. */
export interface SentBet {
  bet: SubmittedBet;
  accountId: string;
  /** By the device's clock. */
  sentAt: number;
  /** By the server's clock. What it took before is an earlier bet, however slowly it answers. */
  earlierUntil?: number;
}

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

/** Outlives the app. */
const KEY = 'submittedBet';

export const keepBet = (value: SentBet) => put(storageProviderActions.setItem({ key: KEY, value }));

export const forgetBet = () => put(storageProviderActions.removeItem({ key: KEY }));

const selectKeptBet = (state: RootState) => {
  const kept = jsonParse(selectStorage(state)[KEY] ?? '') as Partial<SentBet> | undefined;
  return kept?.bet?.items?.length && kept.accountId === selectAccountId(state)
    ? (kept as SentBet)
    : undefined;
};

/** The same user may have the app open in several tabs, and the one that placed the bet may still hear of it. */
function* waitUntilToldElsewhere() {
  while (getEncryptedStore().contains(KEY)) yield delay(1000);
  return true;
}

/** The bet during which the last run of the app ended, and whether it was taken. */
export function* findInterruptedBet() {
  const kept: SentBet | undefined = yield select(selectKeptBet);
  if (!kept) return undefined;
  yield put(actions.resumeBet(kept.bet));
  const fate: { isTaken?: boolean; isTold?: boolean } = yield race({
    isTaken: call(learnWhetherTaken, kept),
    isTold: call(waitUntilToldElsewhere),
  });
  return fate;
}
