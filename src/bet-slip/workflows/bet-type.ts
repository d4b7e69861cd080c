import type { RootState } from '@/core/store';
import { call, put, select } from '@/core/store/effects';
import { selectMakeBetRequestLoading } from '../selectors/errors';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectBasketBetTypeTab } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { type EBetTypes, LEAST_OUTCOMES } from '../vocabulary/bet-types';
import { EAllBasketErrors } from '../vocabulary/errors';
import { resetAppliedCoupon } from './coupon';

const LENGTH_ERRORS = [EAllBasketErrors.EXPRESS_LENGTH, EAllBasketErrors.SYSTEM_LENGTH];

const selectLengthErrors = (state: RootState): string[] => {
  const betType: EBetTypes = selectBasketBetTypeTab(state);
  if (selectBasketOutcomesLength(state) >= LEAST_OUTCOMES[betType]) return [];
  return [betType === 'System' ? EAllBasketErrors.SYSTEM_LENGTH : EAllBasketErrors.EXPRESS_LENGTH];
};

/** Stores an error if the bet slip has too few outcomes for the chosen bet type. */
function* countOutcomes() {
  yield put(actions.removeBasketErrors({ errors: LENGTH_ERRORS }));
  yield put(actions.removeBasketClientErrors({ errors: LENGTH_ERRORS }));
  const errors = yield* select(selectLengthErrors);
  if (errors.length === 0) return;
  yield put(actions.setBasketErrors({ errors }));
  yield put(actions.setBasketClientErrors({ errors }));
}

/**
 * Clears the stakes after the user has selected another bet type. Also removes the coupon that was to pay for the bet.
 * Does nothing while a bet is being placed, because the bet type can't change then.
 */
export function* handleBetTypeTabChangeSaga({ type }: { type: string }) {
  const isIgnored = yield* select(selectMakeBetRequestLoading);
  if (isIgnored) return;
  yield put(actions.setAppliedCoupon(null));
  if (type === actions.handleBetTypeTabChangeMobile.type) yield call(countOutcomes);
}

export function* triggerBasketOutcomesLengthSaga() {
  yield call(resetAppliedCoupon);
  yield call(countOutcomes);
}
