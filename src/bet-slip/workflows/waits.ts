import type { RootState } from '@/core/store';
import { select, take } from '@/core/store/effects';
import { selectIsBetUnanswered } from '../selectors/errors';
import { selectIsBetUnderWay, selectSlip } from '../selectors/slip';

function* waitWhile(selectIsBusy: (state: RootState) => boolean) {
  while (yield* select(selectIsBusy)) yield take('*');
}

/** Delays changes of the bet slip while a bet is being placed, and until its success message has disappeared. */
export const waitForBetEnd = () => waitWhile(selectIsBetUnderWay);

const selectIsClearing = (state: RootState) => selectSlip(state).deleteBasketRequest.loading;

/**
 * Delays new outcomes until the server has cleared the bet slip. Otherwise the server would remove the new outcomes,
 * too.
 */
export const waitForClearing = () => waitWhile(selectIsClearing);

/**
 * True while the app must not request new odds for the bet slip: during a bet, and while the slip is being cleared.
 * False if the response to the bet was lost. Finding out whether the bet was placed may then take a minute, and the
 * odds must stay current.
 */
export const selectIsBasketBusy = (state: RootState) =>
  (selectIsBetUnderWay(state) && !selectIsBetUnanswered(state)) || selectIsClearing(state);

export const waitForIdleBasket = () => waitWhile(selectIsBasketBusy);
