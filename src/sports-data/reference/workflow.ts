import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { getLastingRetryInterval, MIN_INTERVAL, withRetry } from '@/core/retry';
import { retryNow } from '@/core/store/app-return';
import { cancellable } from '@/core/store/cancellable';
import { all, call, delay, fork, join, put, race, select, take, takeLatest } from '@/core/store/effects';
import { REQUEST_LOST_MS } from '@/core/store/take-latest-request';
import { selectCurrentLangCode } from '@/localization/languages';
import { idle } from '@/platform/idle';
import type { ReferenceListName, ReferenceLists } from './entries';
import {
  selectIsAllCommonDataLoaded,
  selectLoadedOrNotCommonData,
  selectNeedsVirtualCategories,
} from './loaded-lists';
import { referenceRequests } from './requests';
import { getCommonDataEntries } from './selectors';
import { commonDataProviderActions as actions } from './slice';

type Lists = Partial<ReferenceLists>;
type FetchList = (name: ReferenceListName, locale: string) => Promise<Lists[ReferenceListName]>;

const COMMON_LISTS: ReferenceListName[] = [
  'sports',
  'outcomeCategories',
  'markets',
  'currencies',
  'marketGroups',
  'systemCurrencies',
  'matchPhases',
  'hotProbabilitiesGroups',
];

/**
 * If one of these lists is missing, the cards of events show no odds. The app therefore waits for the responses to all
 * three requests before it stores any list.
 */
const LISTS_OF_CARDS: ReferenceListName[] = ['sports', 'markets', 'hotProbabilitiesGroups'];

const getList = async (name: ReferenceListName, locale: string, signal?: AbortSignal) =>
  (await referenceRequests[name]({ locale }, { signal })).data;

const fetchList: FetchList = (name, locale) => cancellable((signal) => getList(name, locale, signal));

/**
 * Requests one of the server's lists, such as the list of sports. Returns an empty list if that fails, so that the app
 * still stores the others. It requests the missing list again later.
 */
const fetchListOrEmpty: FetchList = (name, locale) =>
  cancellable((signal) => getList(name, locale, signal).catch(() => ({ items: [] })));

function* fetchLists(names: ReferenceListName[], fetch: FetchList) {
  const locale = yield* select(selectCurrentLangCode);
  const lists = yield* all(names.map((name) => call(fetch, name, locale)));
  return Object.fromEntries(names.map((name, index) => [name, lists[index]])) as Lists;
}

function* storeLists(entries: Lists) {
  const newOutcomesStruct = yield* call(isFeatureFlagEnabledSaga, 'NEW_OUTCOMES_STRUCT_ENABLED');
  yield put(
    newOutcomesStruct
      ? actions.setCommonDataEntriesV2({ entries })
      : actions.setCommonDataEntries({ entries }),
  );
}

function* fetchAndStoreTogether(names: ReferenceListName[]) {
  const lists = yield* call(fetchLists, names, fetchListOrEmpty);
  yield call(storeLists, lists);
}

/**
 * Loads and stores one of the server's lists, such as the list of currencies, when the app is idle. Storing it earlier
 * would delay the first event cards on a slow device.
 */
function* fetchAndStoreWhenIdle(name: ReferenceListName) {
  yield call(idle);
  yield call(fetchAndStoreTogether, [name]);
}

/**
 * Loads lists from the server, such as sports and markets. Those that event cards need (`LISTS_OF_CARDS`) are stored
 * together. Each of the others is loaded and stored separately, so that a slow or failed list doesn't delay the rest.
 */
function* fetchAndStoreLists(names: ReferenceListName[]) {
  const ofCards = names.filter((name) => LISTS_OF_CARDS.includes(name));
  const others = names.filter((name) => !LISTS_OF_CARDS.includes(name));
  yield all([
    call(fetchAndStoreTogether, ofCards),
    ...others.map((name) => call(fetchAndStoreWhenIdle, name)),
  ]);
}

function* getNewNames() {
  const needsVirtualCategories = yield* select(selectNeedsVirtualCategories);
  const categories = needsVirtualCategories ? 'virtualCategories' : 'marketCategories';
  return [...COMMON_LISTS, 'entityTags', categories] satisfies ReferenceListName[];
}

function* fetchCommonDataNew() {
  const names = yield* call(getNewNames);
  yield call(fetchAndStoreLists, names);
  yield put(actions.fetchCommonDataSuccessNew());
}

/**
 * Loads one of the server's lists, such as the list of sports, and adds it to `loadedLists`. Returns the error if the
 * request fails.
 */
function* addList(loadedLists: Lists, name: ReferenceListName) {
  try {
    const list = yield* call(fetchLists, [name], fetchList);
    Object.assign(loadedLists, list);
    return null;
  } catch (error) {
    return error;
  }
}

/**
 * Loads the server's lists of sports, markets and other data that rarely changes. Screens get them only when all have
 * loaded. After a failure, the next call requests only the lists that are missing in `loadedLists`.
 */
function* fetchCommonDataDeprecated(loadedLists: Lists) {
  const entityTags = yield* call(isFeatureFlagEnabledSaga, 'ENTITY_TAGS_ENABLED');
  const needsVirtualCategories = yield* select(selectNeedsVirtualCategories);
  const names: ReferenceListName[] = [...COMMON_LISTS, 'marketCategories'];
  if (entityTags) names.push('entityTags');
  if (needsVirtualCategories) names.push('virtualCategories');
  const missing = names.filter((name) => !loadedLists[name]);
  const failures = yield* all(missing.map((name) => call(addList, loadedLists, name)));
  const failure = failures.find(Boolean);
  if (failure) throw failure;
  yield put(actions.fetchCommonDataSuccess({ entries: loadedLists }));
}

function* fetchMissingLists() {
  const isComplete = yield* select(selectIsAllCommonDataLoaded);
  if (isComplete) return;
  const entries = yield* select(getCommonDataEntries);
  const loaded = Object.entries(selectLoadedOrNotCommonData(entries)) as [ReferenceListName, boolean][];
  const missing = loaded.flatMap(([name, isLoaded]) => (isLoaded ? [] : name));
  yield call(fetchAndStoreLists, missing);
}

function* reportFailure(step: () => Generator) {
  try {
    yield call(step);
  } catch (error) {
    yield put(actions.fetchCommonDataError(getErrorOrUnknown(error)));
  }
}

/**
 * If lists such as the list of sports are missing, the app waits at most this long before it requests them again. A
 * longer pause isn't needed, because `api/request/back-off.ts` already sends requests less often after failures.
 */
const LONGEST_PAUSE_MS = 10_000;

/**
 * Loads the server's lists of sports, markets and other data that rarely changes. If some of these lists are missing
 * afterwards, requests them again every few seconds.
 */
function* keepComplete() {
  const isNew = yield* call(isFeatureFlagEnabledSaga, 'FETCH_COMMON_DATA_NEW');
  const loadedLists: Lists = {};
  const fetchOlder = () => fetchCommonDataDeprecated(loadedLists);
  const [fetchAll, fetchMissing] = isNew ? [fetchCommonDataNew, fetchMissingLists] : [fetchOlder, fetchOlder];
  for (let rounds = 0; ; rounds++) {
    const fetching = yield* fork(reportFailure, rounds === 0 ? fetchAll : fetchMissing);
    yield race([join(fetching), delay(REQUEST_LOST_MS)]);
    const pause = Math.min(getLastingRetryInterval(rounds), LONGEST_PAUSE_MS) - MIN_INTERVAL;
    if (pause > 0) yield race([delay(pause), take(retryNow)]);
    yield take(actions.refetchCommonData);
  }
}

function fetchCommonDataV2({ payload }: ReturnType<typeof actions.fetchCommonDataV2>) {
  const fetchListWithRetry: FetchList = (name, locale) => withRetry(() => getList(name, locale), payload);
  return reportFailure(function* () {
    const names = yield* call(getNewNames);
    const lists = yield* call(fetchLists, names, fetchListWithRetry);
    yield put(actions.fetchCommonDataSuccessNew());
    yield call(storeLists, lists);
  });
}

export function* commonDataProviderSaga() {
  yield takeLatest(actions.fetchCommonData, keepComplete);
  yield takeLatest(actions.fetchCommonDataV2, fetchCommonDataV2);
}
