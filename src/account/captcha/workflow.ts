import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiManager, CaptchaProvidersApi } from '@/api';
import { captchaProviderActions as actions } from './slice';

type Answer = { data: Parameters<typeof actions.fetchCaptchaProvidersSuccess>[0] };

export function* fetchCaptchaProvidersSaga() {
  try {
    const { data }: Answer = yield call(() => ApiManager.getApi(CaptchaProvidersApi).getCaptchaProviders());
    yield put(actions.fetchCaptchaProvidersSuccess(data));
  } catch {
    // The build says whose captcha is shown: nothing depends on the list.
  }
}

export function* captchaContainerSaga() {
  yield takeLatest(actions.fetchCaptchaProviders, fetchCaptchaProvidersSaga);
}
