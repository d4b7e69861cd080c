import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiManager, LanguagesApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { withRetry } from '@/core/retry';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { untilAnswered } from '@/core/store/until-answered';
import { translator } from '../translator';
import { languagesProviderActions as actions } from './slice';

const getLanguages = async () => (await ApiManager.getApi(LanguagesApi).getLanguages()).data;

function* fetchLanguages() {
  try {
    const languages: Awaited<ReturnType<typeof getLanguages>> = yield call(getLanguages);
    yield put(actions.fetchLanguagesSuccess({ languages }));
    return true;
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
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

/**
 * A language whose texts are still to come would be spoken in Russian; the service switches to it with them. A failed
 * switch is made up for by asking for the languages.
 */
function* setCurrentLanguageCode({ payload }: ReturnType<typeof actions.setCurrentLanguageCode>) {
  if (!translator.isInitialized || !translator.hasResourceBundle(payload.langCode ?? '', 'translation'))
    return;
  try {
    void translator.changeLanguage(payload.langCode);
  } catch (error) {
    yield put(actions.fetchLanguagesError(getErrorOrUnknown(error)));
    yield call(pauseBeforeRetry, 0);
    yield put(actions.fetchLanguages({}));
  }
}

export function* languagesProviderSaga() {
  yield takeLatest(actions.fetchLanguages, untilAnswered(fetchLanguages));
  yield takeLatest(actions.fetchLanguagesV2, fetchLanguagesV2);
  yield takeLatest(actions.setCurrentLanguageCode, setCurrentLanguageCode);
}
