import { untilLogOut } from '@/account/provider/until-log-out';
import { ApiManager, BroadcastApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { call, fork, put, select, takeEvery } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { broadcastProviderActions as actions } from './slice';

type FetchAvailability = ReturnType<typeof actions.fetchBroadcastsAvailability>;
type FetchBroadcast = ReturnType<typeof actions.fetchBroadcast>;

const getEventsBroadcastsAvailability = async (request: FetchAvailability['payload']['reqData']) =>
  (await ApiManager.getApi(BroadcastApi).getEventsBroadcastsAvailability(request)).data;

const getEventBroadcast = async (request: FetchBroadcast['payload']['reqData'] & { locale: string }) =>
  (await ApiManager.getApi(BroadcastApi).getEventBroadcast(request)).data;

function* fetchBroadcastsAvailabilitySaga({ payload: { reqData, sideEffects } }: FetchAvailability) {
  try {
    const resData = yield* call(getEventsBroadcastsAvailability, reqData);
    yield put(actions.fetchBroadcastsAvailabilitySuccess({ resData }));
    if (sideEffects?.onSuccess) yield put(sideEffects.onSuccess({ reqData, resData }));
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchBroadcastsAvailabilityError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
  }
}

function* fetchBroadcastSaga({ payload: { reqData, sideEffects } }: FetchBroadcast) {
  try {
    const locale = yield* select(selectCurrentLangCode);
    const resData = yield* call(getEventBroadcast, { locale, ...reqData });
    yield put(actions.fetchBroadcastSuccess({ resData }));
    if (sideEffects?.onSuccess) yield put(sideEffects.onSuccess({ reqData, resData }));
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchBroadcastError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
  }
}

export function* broadcastProviderSaga() {
  yield takeEvery(actions.fetchBroadcastsAvailability, fetchBroadcastsAvailabilitySaga);
  yield fork(
    untilLogOut(function* () {
      yield takeEvery(actions.fetchBroadcast, fetchBroadcastSaga);
    }),
  );
}
