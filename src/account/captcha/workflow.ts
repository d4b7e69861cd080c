import { ApiManager, CaptchaProvidersApi } from '@/api';
import { call, put, takeLatest } from '@/core/store/effects';
import { captchaProviderActions as actions } from './slice';

export function* fetchCaptchaProvidersSaga() {
  try {
    const { data } = yield* call(() => ApiManager.getApi(CaptchaProvidersApi).getCaptchaProviders());
    yield put(actions.fetchCaptchaProvidersSuccess(data));
  } catch {
    // Do nothing if the list of captcha providers couldn't be loaded. The build's configuration selects the captcha, so
    // the app doesn't need this list.
  }
}

export function* captchaContainerSaga() {
  yield takeLatest(actions.fetchCaptchaProviders, fetchCaptchaProvidersSaga);
}
