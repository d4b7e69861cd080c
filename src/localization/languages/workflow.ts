import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiManager, LanguagesApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { withRetry } from '@/core/retry';
import { translator } from '../translator';
import { languagesProviderActions as actions } from './slice';

const getLanguages = async () => (await ApiManager.getApi(LanguagesApi).getLanguages()).data;

function* fetchLanguages() {
  try {
    const languages: Awaited<ReturnType<typeof getLanguages>> = yield call(getLanguages);
    yield put(actions.fetchLanguagesSuccess({ languages }));
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
  }
}

function* fetchLanguagesV2({ payload }: ReturnType<typeof actions.fetchLanguagesV2>) {
  try {
    const languages: Awaited<ReturnType<typeof getLanguages>> = yield call(withRetry, getLanguages, payload);
    yield put(actions.fetchLanguagesSuccess({ languages }));
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
  }
}

/** A language whose texts are still to come would be spoken in Russian; the service switches to it with them. */
function* setCurrentLanguageCode({ payload }: ReturnType<typeof actions.setCurrentLanguageCode>) {
  if (!translator.isInitialized || !translator.hasResourceBundle(payload.langCode ?? '', 'translation'))
    return;
  try {
    void translator.changeLanguage(payload.langCode);
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
  }
}

export function* languagesProviderSaga() {
  yield takeLatest(actions.fetchLanguages, fetchLanguages);
  yield takeLatest(actions.fetchLanguagesV2, fetchLanguagesV2);
  yield takeLatest(actions.setCurrentLanguageCode, setCurrentLanguageCode);
}
