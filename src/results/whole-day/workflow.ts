import dayjs from 'dayjs';
import { call, fork, put, race, select, take, takeLatest } from 'redux-saga/effects';
import { getErrorOrUnknown } from '@/api/errors';
import type { SportCounter } from '@/api/models/events';
import type { ItemList } from '@/api/models/lists';
import type { EventResult, EventResultsPage } from '@/api/models/results';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { selectCurrentLangCode } from '@/localization/languages';
import { nextTask } from '@/platform/next-task';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import { selectChildrenSportMap } from '@/sports-data/reference/selectors';
import { commonDataProviderActions } from '@/sports-data/reference/slice';
import { type GroupedResults, groupResultsBySportAndTournament } from '../grouping';
import { getEventResults, getResultSportsCounters } from '../server/requests';
import { untilAnswered } from '../server/until-answered';
import { selectAreResultsAskedFor, selectResultCountersIdsList, selectResultsFilterDate } from './selectors';
import { resultsProviderActions as actions } from './slice';

type ChildrenBySport = ReturnType<typeof selectChildrenSportMap>;

function* selectGenericSports() {
  const hasGenericSports: boolean = yield call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  const children: ChildrenBySport = yield select(selectChildrenSportMap);
  return hasGenericSports ? children : {};
}

/** Files the results of each generic sport's children under it: so they are counted, and so its tab shows them. */
const fileResults = (items: readonly EventResult[], childrenBySport: ChildrenBySport): GroupedResults => {
  const genericSports = new Map(
    Object.entries(childrenBySport).flatMap(([id, children]) =>
      children.map((child) => [child, Number(id)] as const),
    ),
  );
  const bySport = new Map<number, EventResult[]>();
  for (const item of items) {
    const id = genericSports.get(item.tournament.sportId) ?? item.tournament.sportId;
    const filed = bySport.get(id);
    if (filed) filed.push(item);
    else bySport.set(id, [item]);
  }
  const parts = [...bySport].map(([id, results]) => groupResultsBySportAndTournament(results, id));
  // Frozen, or the store would look through all that is in it.
  return Object.freeze(Object.assign({}, ...parts));
};

function* requestResults({ payload }: ReturnType<typeof actions.fetchResultsBySports>) {
  try {
    const children: ChildrenBySport = yield call(selectGenericSports);
    const date: number = yield select(selectResultsFilterDate);
    const locale: string = yield select(selectCurrentLangCode);
    const { items }: EventResultsPage = yield call(getEventResults, {
      date: dayjs(date).format(DATE_FORMAT),
      sportIds: [...new Set(payload.sportIds.flatMap((id) => children[id] ?? id))],
      locale,
    });
    // A whole day at once: the device draws between the steps.
    yield call(nextTask);
    const groupedResults = fileResults(items, children);
    yield call(nextTask);
    yield put(actions.fetchResultsSuccess({ groupedResults }));
    return true;
  } catch (error) {
    yield put(actions.fetchResultsError(getErrorOrUnknown(error)));
    return false;
  }
}

function* requestResultCounters({ payload }: ReturnType<typeof actions.fetchResultCounters>) {
  try {
    const date: number = yield select(selectResultsFilterDate);
    const hasGenericSports: boolean = yield call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
    const { items }: ItemList<SportCounter> = yield call(getResultSportsCounters, {
      date: dayjs(date).format(DATE_FORMAT),
      aggregateByGeneric: payload.aggregateByGeneric ?? (hasGenericSports || undefined),
    });
    yield put(actions.fetchResultCountersSuccess({ items }));
    return true;
  } catch (error) {
    yield put(actions.fetchResultCountersError(getErrorOrUnknown(error)));
    return false;
  }
}

const fetchResultsBySportsSaga = untilAnswered(requestResults, actions.fetchResultsBySports);
const fetchResultCountersSaga = untilAnswered(requestResultCounters, actions.fetchResultCounters);

function* fetchDaySaga() {
  yield call(fetchResultCountersSaga, actions.fetchResultCounters({}));
  const sportIds: number[] = yield select(selectResultCountersIdsList);
  if (sportIds.length > 0) yield put(actions.fetchResultsBySports({ sportIds }));
  else yield put(actions.fetchResultsSuccess({ groupedResults: {} }));
}

/** With another day chosen, answers about the last one aren't waited for. */
const untilAnotherDay = <Action>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(worker, action), take(actions.setDateFilter)]);
  };

const selectDayAndLanguage = (state: RootState) => [
  selectResultsFilterDate(state),
  selectCurrentLangCode(state),
];

const selectQuestion = (state: RootState) => [...selectDayAndLanguage(state), selectChildrenSportMap(state)];

/** The list of sports may come after the results. Before it does, the sports of a generic one aren't asked for. */
function* askAgainWithAllSports() {
  let known: ChildrenBySport = yield select(selectChildrenSportMap);
  while (true) {
    yield take([
      commonDataProviderActions.setCommonDataEntries,
      commonDataProviderActions.fetchCommonDataSuccess,
    ]);
    const children: ChildrenBySport = yield select(selectChildrenSportMap);
    const isAskedFor: boolean = yield select(selectAreResultsAskedFor);
    const sportIds: number[] = yield select(selectResultCountersIdsList);
    const isNews = !isEqualDepth(known, children);
    known = children;
    if (isNews && isAskedFor && sportIds.length > 0) yield put(actions.fetchResultsBySports({ sportIds }));
  }
}

export function* resultsProviderSaga() {
  yield takeLatest([actions.setDateFilter, actions.setCurrentSportIdFilter], fetchDaySaga);
  yield takeLatestRequest(
    actions.fetchResultsBySports,
    untilAnotherDay(fetchResultsBySportsSaga),
    selectQuestion,
  );
  yield takeLatestRequest(
    actions.fetchResultCounters,
    untilAnotherDay(fetchResultCountersSaga),
    selectDayAndLanguage,
  );
  yield fork(askAgainWithAllSports);
}
