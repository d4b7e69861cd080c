import type { AxiosResponse } from 'axios';
import { all, call, delay, fork, put, select, take, takeLatest } from 'redux-saga/effects';
import { untilLogOut } from '@/account/provider/until-log-out';
import { ApiManager, EventsApi, SearchApi, TournamentsApi } from '@/api';
import { createUnknownError, getErrorOrUnknown } from '@/api/errors';
import type { EventsPage } from '@/api/models/events';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { withdrawable } from '@/core/store/withdrawable';
import { languagesProviderActions, selectCurrentLangCode } from '@/localization/languages';
import { selectInputSearch, selectInputSearchLine } from './selectors';
import { searchProviderActions as actions } from './slice';

/** The pause in typing after which a text is sent. */
const SEARCH_DELAY = 500;
/** Only longer texts are sent. */
const MIN_QUERY_LENGTH = 2;
const PAGE_SIZE = 20;

const getEventsApi = () => ApiManager.getApi(EventsApi);
const getTournamentsApi = () => ApiManager.getApi(TournamentsApi);

const searchEvents = (query: string, locale: string, sportId?: number) =>
  withdrawable((signal) => getEventsApi().searchEvents({ query, locale, sportId }, { signal }));

const searchEventsV2 = (searchQuery: string, locale: string) =>
  withdrawable((signal) =>
    getEventsApi().getEventsV2({ searchQuery, locale, pageSize: PAGE_SIZE }, { signal }),
  );

const searchTournaments = (query: string, locale: string) =>
  withdrawable((signal) => getTournamentsApi().searchTournaments({ query, locale }, { signal }));

const searchTournamentsV2 = (searchQuery: string, locale: string) =>
  withdrawable((signal) => getTournamentsApi().getTournamentsV2({ searchQuery, locale }, { signal }));

const searchEntities = (query: string, locale: string) =>
  withdrawable((signal) => ApiManager.getApi(SearchApi).searchEntities({ query, locale }, { signal }));

/** The text once typing has paused; nothing if it is too short. */
function* waitForText(selectText: (state: RootState) => string) {
  const text: string = yield select(selectText);
  if (text.length <= MIN_QUERY_LENGTH) return undefined;
  yield delay(SEARCH_DELAY);
  return text;
}

function* fetchSearchSaga() {
  yield put(actions.fetchSearch());
  const text: string | undefined = yield call(waitForText, selectInputSearch);
  if (!text) {
    yield put(actions.fetchSearchError(createUnknownError('The text is too short')));
    return;
  }
  try {
    const locale: string = yield select(selectCurrentLangCode);
    const newEvents: boolean = yield call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
    const newTournaments: boolean = yield call(isFeatureFlagEnabledSaga, 'NEW_TOURNAMENTS_ENDPOINT');
    const [events, tournaments]: [AxiosResponse<EventsPage>, AxiosResponse<ItemList<Tournament>>] = yield all(
      [
        call(newEvents ? searchEventsV2 : searchEvents, text, locale),
        call(newTournaments ? searchTournamentsV2 : searchTournaments, text, locale),
      ],
    );
    yield put(
      actions.fetchSearchSuccess({ entriesEvents: events.data, entriesTournaments: tournaments.data }),
    );
    yield put(actions.setRecentSearch(text));
  } catch (error) {
    yield put(actions.fetchSearchError(getErrorOrUnknown(error)));
  }
}

function* fetchSearchEventsSaga({ payload }: ReturnType<typeof actions.setSearchLine>) {
  yield put(actions.fetchSearch());
  const text: string | undefined = yield call(waitForText, selectInputSearchLine);
  if (!text) {
    yield put(actions.fetchSearchError(createUnknownError('The text is too short')));
    return;
  }
  try {
    const locale: string = yield select(selectCurrentLangCode);
    const answer: AxiosResponse<EventsPage> | undefined = payload.isTournaments
      ? undefined
      : yield call(searchEvents, text, locale, payload.sportId ?? 0);
    yield put(actions.fetchSearchSuccess({ entriesEvents: answer?.data }));
    yield put(actions.setRecentSearch(text));
  } catch (error) {
    yield put(actions.fetchSearchError(getErrorOrUnknown(error)));
  }
}

function* fetchSearchMainSaga() {
  yield put(actions.fetchSearch());
  const text: string | undefined = yield call(waitForText, selectInputSearch);
  if (!text) {
    yield put(actions.fetchSearchMainError(createUnknownError('The text is too short')));
    return;
  }
  try {
    const locale: string = yield select(selectCurrentLangCode);
    const answer: AxiosResponse<ItemList<unknown>> = yield call(searchEntities, text, locale);
    yield put(actions.fetchSearchMainSuccess(answer.data));
  } catch (error) {
    yield put(actions.fetchSearchMainError(getErrorOrUnknown(error)));
  }
}

type Search = ReturnType<(typeof actions)['setSearch' | 'setSearchTab' | 'setSearchMain' | 'setSearchLine']>;

/** What has been found names everything in the language of its request, so a new language searches again. */
function* searchInNewLanguages() {
  const { setSearch, setSearchTab, setSearchMain, setSearchLine } = actions;
  const { setCurrentLanguageCode } = languagesProviderActions;
  let latest: Search | undefined;
  while (true) {
    const action: Search | ReturnType<typeof setCurrentLanguageCode> = yield take([
      setSearch,
      setSearchTab,
      setSearchMain,
      setSearchLine,
      setCurrentLanguageCode,
    ]);
    if (!setCurrentLanguageCode.match(action)) latest = action;
    else if (latest) yield put(latest);
  }
}

export const searchProviderSaga = untilLogOut(function* () {
  // Of both the latest: a search that a tab began would else answer after that for a later text.
  yield takeLatest([actions.setSearch, actions.setSearchTab], fetchSearchSaga);
  yield takeLatest(actions.setSearchMain, fetchSearchMainSaga);
  yield takeLatest(actions.setSearchLine, fetchSearchEventsSaga);
  yield fork(searchInNewLanguages);
});
