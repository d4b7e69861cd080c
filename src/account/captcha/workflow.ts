import { ApiManager, CaptchaProvidersApi } from '@/api';
import { call, put, takeLatest } from '@/core/store/effects';
import { captchaProviderActions as actions } from './slice';

export function* fetchCaptchaProvidersSaga() {
  try {
    const { data } = yield* call(() => ApiManager.getApi(CaptchaProvidersApi).getCaptchaProviders());
    yield put(actions.fetchCaptchaProvidersSuccess(data));
  } catch {
    // Ignore the error. The build's configuration selects the captcha, so nothing depends on the server's list of
    // captcha providers.
  }
}

export function* captchaContainerSaga() {
  yield takeLatest(actions.fetchCaptchaProviders, fetchCaptchaProvidersSaga);
}
