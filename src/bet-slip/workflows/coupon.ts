import { selectLoyaltyAmountById } from '@/account/provider/selectors';
import type { RootState } from '@/core/store';
import { call, put, select } from '@/core/store/effects';
import { selectBasketAppliedCoupon, selectBasketBonusWallet } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { basketValidation } from './basket-validation';

/**
 * Stops using a coupon to pay for the bet. Called when outcomes are added to the bet slip or removed from it, because
 * the coupon may not be valid for the changed bet.
 */
export function* resetAppliedCoupon() {
  const couponId = yield* select(selectBasketAppliedCoupon);
  if (couponId) yield put(actions.setAppliedCoupon(null));
}

const selectCouponAmount = (state: RootState) =>
  selectLoyaltyAmountById(state, selectBasketAppliedCoupon(state));

/**
 * Uses the amount of the coupon that pays for the bet as the stake. Clears all stakes if the user has chosen no coupon.
 */
export function* setAppliedCouponSaga() {
  const amount = yield* select(selectCouponAmount);
  const isBonusWallet = yield* select(selectBasketBonusWallet);
  if (isBonusWallet) yield put(actions.resetBonusWallet());
  yield put(actions.setAppliedCouponAmount(amount === null ? '' : String(amount)));
  if (amount === null) yield put(actions.resetOutcomesAmounts());
  yield call(basketValidation);
}

export function* setBonusWalletSaga() {
  const couponId = yield* select(selectBasketAppliedCoupon);
  if (couponId) {
    yield put(actions.setAppliedCoupon(null));
    yield put(actions.activateBonusWallet());
  }
  yield call(basketValidation);
}
