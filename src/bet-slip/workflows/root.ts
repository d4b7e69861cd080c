import { accountProviderActions } from '@/account/provider/slice';
import { untilLogOut } from '@/account/provider/until-log-out';
import type { Bet } from '@/api/models/bets';
import { container } from '@/core/ioc';
import { retryNow } from '@/core/store/app-return';
import { call, fork, put, select, takeEvery, takeLatest } from '@/core/store/effects';
import { takeLatestPoll } from '@/core/store/take-latest-request';
import { watchOrders } from '@/orders/watch-orders';
import { betOrders } from '../orders/bet-orders';
import type { SubmittedBet } from '../orders/submitted-bet';
import { selectCoefficientStatusOnChanged } from '../selectors/slip';
import { ICouponSettingsServiceTid } from '../services/coupon-settings-service';
import { basketProviderActions as actions } from '../state/slice';
import { basketValidation } from './basket-validation';
import { handleBetTypeTabChangeSaga, triggerBasketOutcomesLengthSaga } from './bet-type';
import {
  addOutcomeToBasketSaga,
  changedAt,
  deleteBasketOutcomeSaga,
  deleteBasketSaga,
  updateBasketOutcomesSaga,
} from './change-basket';
import { betsInBackground } from './correct-bet';
import { setAppliedCouponSaga, setBonusWalletSaga } from './coupon';
import { placeBets } from './place-bet';
import { getBasketSaga, readAfterReturn, selectReadContext, watchOddsAge } from './read-basket';
import { makeBetErrorSaga } from './show-refusal';
import { waitForBetEnd } from './waits';

function* checkStakes() {
  yield call(waitForBetEnd);
  yield call(basketValidation);
}

function* setCoefficientStatusOnChangedSaga() {
  const policy = yield* select(selectCoefficientStatusOnChanged);
  container.get(ICouponSettingsServiceTid).saveOddsPolicy(policy);
}

function* reloadAccount() {
  yield put(accountProviderActions.getDefaultAccount());
}

function* watchSlip() {
  changedAt.clear();
  yield takeLatest(
    [
      actions.setOrdinarAmount,
      actions.setSingleAmountForEachOutcome,
      actions.setExpressAmount,
      actions.setSystemAmount,
    ],
    checkStakes,
  );
  yield takeLatest(actions.setAppliedCoupon, setAppliedCouponSaga);
  yield takeLatest(actions.setBonusWallet, setBonusWalletSaga);
  yield takeLatest(
    [actions.handleBetTypeTabChange, actions.handleBetTypeTabChangeMobile],
    handleBetTypeTabChangeSaga,
  );
  yield takeLatest(actions.triggerBasketOutcomesLength, triggerBasketOutcomesLengthSaga);
  yield takeLatest(actions.setCoefficientStatusOnChanged, setCoefficientStatusOnChangedSaga);

  yield takeEvery(actions.addOutcomeToBasket, addOutcomeToBasketSaga);
  yield takeEvery(actions.updateBasketOutcomes, updateBasketOutcomesSaga);
  yield takeEvery(actions.deleteBasketOutcome, deleteBasketOutcomeSaga);
  yield takeLatest(actions.deleteBasket, deleteBasketSaga);
  yield takeLatestPoll(actions.getBasket, getBasketSaga, selectReadContext);
  yield takeLatest(retryNow, readAfterReturn);
  yield takeLatest([actions.getBasketSuccess, actions.updateBasketOutcomesSuccess], watchOddsAge);

  yield takeLatest(actions.makeBetError, reloadAccount);
  yield takeLatest(actions.makeBetError, makeBetErrorSaga);
  yield fork(placeBets);
  yield fork(watchOrders<SubmittedBet, Bet>, betOrders, betsInBackground);
}

/** Keeps the bet slip equal to the one that the server has stored, and places bets. Stops when the user logs out. */
export const basketProviderSaga = untilLogOut(watchSlip);
