import type { RootState } from '@/core/store';
import { select, take } from '@/core/store/effects';
import { selectIsBetUnanswered } from '../selectors/errors';
import { selectIsBetUnderWay, selectSlip } from '../selectors/slip';

function* waitWhile(selectIsBusy: (state: RootState) => boolean) {
  while (yield* select(selectIsBusy)) yield take('*');
}

/** Delays changes of the slip until the current bet has ended. */
export const waitForBetEnd = () => waitWhile(selectIsBetUnderWay);

const selectIsClearing = (state: RootState) => selectSlip(state).deleteBasketRequest.loading;

/**
 * Delays new outcomes until the server has cleared the slip. Otherwise the server would remove the new outcomes, too.
 */
export const waitForClearing = () => waitWhile(selectIsClearing);

/**
 * True while the slip on the server may differ from the one in the app. If the response to a bet is lost, the app
 * continues to request the slip, because finding the bet may take a minute and the odds would be too old by then.
 */
export const selectIsBasketBusy = (state: RootState) =>
  (selectIsBetUnderWay(state) && !selectIsBetUnanswered(state)) || selectIsClearing(state);

export const waitForIdleBasket = () => waitWhile(selectIsBasketBusy);
