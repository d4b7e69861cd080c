import { AccountsApi, ApiManager, BetsApi, LoyaltyApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { call, delay, put, select, takeLatest } from '@/core/store/effects';
import { untilAnswered } from '@/core/store/until-answered';
import { withdrawable } from '@/core/store/withdrawable';
import { LOYALTY_ALL_STATUS } from '../../rules/coupons';
import { selectAccount, selectAccountId } from '../selectors';
import { accountProviderActions as actions } from '../slice';
import { getAccountId } from './get-account-id';

const getDefaultAccount = () =>
  withdrawable((signal) => ApiManager.getApi(AccountsApi).getDefaultAccount({ signal }));

const getBetsStatistics = (accountId?: string) =>
  withdrawable((signal) => ApiManager.getApi(BetsApi).getBetsStatistics({ accountId }, { signal }));

// Without an account the client refuses these two, and the failure is stored like any other.

const getAppliedPromotions = (accountId?: string) =>
  withdrawable((signal) => ApiManager.getApi(AccountsApi).getAppliedPromotions({ accountId }, { signal }));

const getAppliedCoupons = (accountId?: string) =>
  withdrawable((signal) =>
    ApiManager.getApi(LoyaltyApi).getAppliedCoupons(
      { accountId, applyStatuses: [...LOYALTY_ALL_STATUS] },
      { signal },
    ),
  );

function* getDefaultAccountSaga() {
  try {
    const { data } = yield* call(getDefaultAccount);
    const known = yield* select(selectAccount);
    // A user has one account only: what tells which can be taken from the last answer, if it can't be read in this one.
    const { id = known?.id, currencyId = known?.currencyId } = data;
    // Nothing can be asked or paid without it. Told as a failure, it is asked for again.
    if (!id) throw new Error('The account has no id');
    yield put(actions.getDefaultAccountSuccess({ defaultAccount: { ...data, id, currencyId } }));
  } catch (error) {
    yield put(actions.getDefaultAccountError(getErrorOrUnknown(error)));
  }
}

/** Servers may change the balance this long after they have accepted an order. */
const BALANCE_DELAY_MS = 2000;

/** Requests the account only once, after the last of several orders in a row. */
export function* watchBalanceChanges() {
  yield takeLatest(actions.expectBalanceChange, function* () {
    yield delay(BALANCE_DELAY_MS);
    yield put(actions.getDefaultAccount());
  });
}

function* getCurrentBetsAmountSaga() {
  try {
    const accountId = yield* call(getAccountId);
    const { data } = yield* call(getBetsStatistics, accountId);
    yield put(actions.getCurrentBetsAmountSuccess(data));
  } catch {
    // The sum that is shown stays.
  }
}

function* fetchBonuses() {
  try {
    const accountId = yield* select(selectAccountId);
    const { data } = yield* call(getAppliedPromotions, accountId);
    yield put(actions.setBonuses(data));
  } catch (error) {
    yield put(actions.getBonusesError(getErrorOrUnknown(error)));
  }
}

function* fetchLoyaltySaga() {
  try {
    const accountId = yield* select(selectAccountId);
    const { data } = yield* call(getAppliedCoupons, accountId);
    yield put(actions.fetchLoyaltySuccess(data));
    return true;
  } catch (error) {
    yield put(actions.fetchLoyaltyError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
  }
}

export function* watchMoney() {
  yield takeLatest(actions.getDefaultAccount, getDefaultAccountSaga);
  yield* watchBalanceChanges();
  yield takeLatest(actions.getCurrentBetsAmount, getCurrentBetsAmountSaga);
  yield takeLatest(actions.fetchBonuses, fetchBonuses);
  yield takeLatest(actions.fetchLoyalty, untilAnswered(fetchLoyaltySaga));
}
