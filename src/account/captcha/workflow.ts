import { ApiManager, CaptchaProvidersApi } from '@/api';
import { call, put, takeLatest } from '@/core/store/effects';
import { captchaProviderActions as actions } from './slice';

export function* fetchCaptchaProvidersSaga() {
  try {
    const { data } = yield* call(() => ApiManager.getApi(CaptchaProvidersApi).getCaptchaProviders());
    yield put(actions.fetchCaptchaProvidersSuccess(data));
  } catch {
    // The build says whose captcha is shown: nothing depends on the list.
  }
}

export function* captchaContainerSaga() {
  yield takeLatest(actions.fetchCaptchaProviders, fetchCaptchaProvidersSaga);
}
