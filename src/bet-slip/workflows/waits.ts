import type { RootState } from '@/core/store';
import { select, take } from '@/core/store/effects';
import { selectIsBetUnanswered } from '../selectors/errors';
import { selectIsBetUnderWay, selectSlip } from '../selectors/slip';

function* waitWhile(selectIsBusy: (state: RootState) => boolean) {
  while (yield* select(selectIsBusy)) yield take('*');
}

/** Delays changes of the bet slip until the current bet has ended. */
export const waitForBetEnd = () => waitWhile(selectIsBetUnderWay);

const selectIsClearing = (state: RootState) => selectSlip(state).deleteBasketRequest.loading;

/**
 * Delays new outcomes until the server has cleared the bet slip. Otherwise the server would remove the new outcomes,
 * too.
 */
export const waitForClearing = () => waitWhile(selectIsClearing);

/**
 * True while the app doesn't update the bet slip from the server, because a bet is being placed or the slip is being
 * cleared. If the response to a bet is lost, the updates continue, because finding the bet may take a minute and the
 * odds would be too old by then.
 */
export const selectIsBasketBusy = (state: RootState) =>
  (selectIsBetUnderWay(state) && !selectIsBetUnanswered(state)) || selectIsClearing(state);

export const waitForIdleBasket = () => waitWhile(selectIsBasketBusy);
