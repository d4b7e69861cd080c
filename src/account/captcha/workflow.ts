import { ApiManager, CaptchaProvidersApi } from '@/api';
import { call, put, takeLatest } from '@/core/store/effects';
import { captchaProviderActions as actions } from './slice';

export function* fetchCaptchaProvidersSaga() {
  try {
    const { data } = yield* call(() => ApiManager.getApi(CaptchaProvidersApi).getCaptchaProviders());
    yield put(actions.fetchCaptchaProvidersSuccess(data));
  } catch {
    // Ignore the error, because this app doesn't use the list of captcha providers. Other apps that share this code
    // choose the captcha from this list.
  }
}

export function* captchaContainerSaga() {
  yield takeLatest(actions.fetchCaptchaProviders, fetchCaptchaProvidersSaga);
}
