import { ApiManager, GameVendorSettingsApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { call, put, takeLatest } from '@/core/store/effects';
import { gameVendorSettingsProviderActions as actions } from './slice';

const getGameVendorSettings = () => ApiManager.getApi(GameVendorSettingsApi).getGameVendorSettings();

function* fetchGameVendorSettingsSaga() {
  try {
    const { data } = yield* call(getGameVendorSettings);
    yield put(actions.fetchGameVendorSettingsSuccess(data));
  } catch (error) {
    yield put(actions.fetchGameVendorSettingsError(getErrorOrUnknown(error)));
  }
}

/** @kept Not used by this app, but by other apps that share this code and hide the games of unavailable vendors. */
export function* gameVendorSettingsProviderSaga() {
  yield takeLatest(actions.fetchGameVendorSettings, fetchGameVendorSettingsSaga);
}
