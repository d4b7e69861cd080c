import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, put, select, takeEvery } from '@/core/store/effects';
import { takeEveryRequest, takeLatestRequest } from '@/core/store/take-latest-request';
import { isEqual } from '@/core/utils/is-equal';
import { selectCurrentLangCode } from '@/localization/languages';
import type { ESportsCounterType } from './counter-types';
import {
  DefaultCountersReq,
  type EventCountersRequest,
  formatFetchEventCountersReqData,
  getEventCounters,
  getLineSportsCounters,
  getLiveSportsCounters,
} from './requests';
import { selectEventSportCountersByFilterKey, selectSportCountersByTab } from './selectors';
import { sportCountersProviderActions as actions } from './slice';

/**
 * Returns whether the matches of related sports are counted together. The number of cybersport matches then includes
 * cyber football. If `given` is missing, a feature flag decides.
 */
function* chooseAggregation(given?: boolean | null) {
  const hasGenericSports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  return given ?? (hasGenericSports || undefined);
}

// The workflows below store numbers of events only if they have changed, because the menus that show these numbers
// would otherwise re-render.

function* fetchLiveSportCountersSaga({ payload }: ReturnType<typeof actions.fetchLiveSportCounters>) {
  try {
    const aggregateByGeneric = yield* call(chooseAggregation, payload.aggregateByGeneric);
    const counters = yield* call(getLiveSportsCounters, { ...payload, aggregateByGeneric });
    const stored = yield* select(selectSportCountersByTab, 'live');
    if (!isEqual(counters, stored)) yield put(actions.liveSportCountersChanged(counters));
    yield put(actions.fetchLiveSportCountersSuccess());
  } catch (error) {
    yield put(actions.fetchLiveSportCountersError(getErrorOrUnknown(error)));
  }
}

function* fetchLineSportCountersSaga({ payload }: ReturnType<typeof actions.fetchLineSportCounters>) {
  try {
    const aggregateByGeneric = yield* call(chooseAggregation, payload.aggregateByGeneric);
    const counters = yield* call(getLineSportsCounters, { ...payload, aggregateByGeneric });
    const stored = yield* select(selectSportCountersByTab, 'line');
    if (!isEqual(counters, stored)) yield put(actions.lineSportCountersChanged(counters));
    yield put(actions.fetchLineSportCountersSuccess());
  } catch (error) {
    yield put(actions.fetchLineSportCountersError(getErrorOrUnknown(error)));
  }
}

const defaultRequests: Partial<Record<ESportsCounterType, EventCountersRequest>> = {
  live: DefaultCountersReq.LIVE,
  line: DefaultCountersReq.LINE,
};

function* fetchSportCountersSaga({ payload }: ReturnType<typeof actions.fetchSportCounters>) {
  const { key, reqData } = payload;
  const isForAnyFilter = yield* call(isFeatureFlagEnabledSaga, 'NEW_COUNTERS_ENDPOINT');
  if (isForAnyFilter) {
    const locale = yield* select(selectCurrentLangCode);
    const includeSubsports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
    const request = { ...defaultRequests[key], ...reqData, locale, includeSubsports };
    yield put(actions.fetchEventsSportCounters({ key, reqData: request }));
    return;
  }
  const { aggregateByGeneric } = reqData;
  if (key === 'live') yield put(actions.fetchLiveSportCounters({ aggregateByGeneric }));
  if (key === 'line') yield put(actions.fetchLineSportCounters({ aggregateByGeneric }));
}

function* fetchEventSportCountersSaga({ payload }: ReturnType<typeof actions.fetchEventsSportCounters>) {
  const { key, reqData } = payload;
  try {
    const aggregateByGeneric = yield* call(chooseAggregation, reqData.aggregateByGeneric);
    const request = { ...formatFetchEventCountersReqData(reqData), aggregateByGeneric };
    const data = yield* call(getEventCounters, request);
    const stored = yield* select(selectEventSportCountersByFilterKey, key);
    if (!isEqual(data, stored)) yield put(actions.eventSportCountersChanged({ key, data }));
    yield put(actions.fetchEventSportCountersSuccess({ key }));
  } catch (error) {
    yield put(actions.fetchEventSportCountersError({ key, error: getErrorOrUnknown(error) }));
  }
}

export function* sportCountersProviderSaga() {
  yield takeEvery(actions.fetchSportCounters, fetchSportCountersSaga);
  yield takeLatestRequest(actions.fetchLiveSportCounters, fetchLiveSportCountersSaga);
  yield takeLatestRequest(actions.fetchLineSportCounters, fetchLineSportCountersSaga);
  yield takeEveryRequest(actions.fetchEventsSportCounters, fetchEventSportCountersSaga);
}
