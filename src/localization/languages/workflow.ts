import { ApiManager, LanguagesApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { withRetry } from '@/core/retry';
import { call, put, takeLatest } from '@/core/store/effects';
import { untilAnswered } from '@/core/store/until-answered';
import { languagesProviderActions as actions } from './slice';

const getLanguages = async () => (await ApiManager.getApi(LanguagesApi).getLanguages()).data;

function* fetchLanguages() {
  try {
    const languages = yield* call(getLanguages);
    yield put(actions.fetchLanguagesSuccess({ languages }));
    return true;
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
  }
}

function* fetchLanguagesV2({ payload }: ReturnType<typeof actions.fetchLanguagesV2>) {
  try {
    const languages = yield* call(withRetry, getLanguages, payload);
    yield put(actions.fetchLanguagesSuccess({ languages }));
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
  }
}

export function* languagesProviderSaga() {
  yield takeLatest(actions.fetchLanguages, untilAnswered(fetchLanguages));
  yield takeLatest(actions.fetchLanguagesV2, fetchLanguagesV2);
}
