import type { RootState } from '@/core/store';
import { select, take } from '@/core/store/effects';
import { selectIsBetUnanswered } from '../selectors/errors';
import { selectIsBetUnderWay, selectSlip } from '../selectors/slip';

function* waitWhile(selectIsBusy: (state: RootState) => boolean) {
  while (yield* select(selectIsBusy)) yield take('*');
}

/** Nothing that the user does to the slip disturbs a bet on its way. */
export const waitForBetEnd = () => waitWhile(selectIsBetUnderWay);

const selectIsClearing = (state: RootState) => selectSlip(state).deleteBasketRequest.loading;

/** What comes into the basket before the server has emptied it would go with the rest. */
export const waitForClearing = () => waitWhile(selectIsClearing);

/**
 * Meanwhile the server's basket doesn't tell what the slip holds. A lost answer may take a minute to replace: so long
 * nobody shall look at old odds.
 */
export const selectIsBasketBusy = (state: RootState) =>
  (selectIsBetUnderWay(state) && !selectIsBetUnanswered(state)) || selectIsClearing(state);

export const waitForCalm = () => waitWhile(selectIsBasketBusy);
