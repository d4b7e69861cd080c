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

/** The first report at a start names no language yet, and the translator has none before it is set up. */
function* setCurrentLanguageCode({ payload }: ReturnType<typeof actions.setCurrentLanguageCode>) {
  if (!payload.langCode || !translator.isInitialized) return;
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
