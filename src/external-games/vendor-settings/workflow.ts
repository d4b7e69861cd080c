import type { AxiosResponse } from 'axios';
import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiManager, GameVendorSettingsApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import type { GameVendorSettings } from '@/api/models/games';
import { gameVendorSettingsProviderActions as actions } from './slice';

const getGameVendorSettings = () => ApiManager.getApi(GameVendorSettingsApi).getGameVendorSettings();

function* fetchGameVendorSettingsSaga() {
  try {
    const { data }: AxiosResponse<GameVendorSettings> = yield call(getGameVendorSettings);
    yield put(actions.fetchGameVendorSettingsSuccess(data));
  } catch (error) {
    yield put(actions.fetchGameVendorSettingsError(getErrorOrUnknown(error)));
  }
}

/** @kept */
export function* gameVendorSettingsProviderSaga() {
  yield takeLatest(actions.fetchGameVendorSettings, fetchGameVendorSettingsSaga);
}
