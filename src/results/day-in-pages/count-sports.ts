import { call, put, select } from 'redux-saga/effects';
import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { untilAnswered } from '@/core/store/until-answered';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import type { EventCountersById } from '@/sports-data/counters/slice';
import { selectEventResultCountersByFilterKey } from '../counters/selectors';
import { resultCountersActions as actions } from '../counters/slice';
import { getEventResultCounters } from '../server/requests';
import { selectEventResultsDay } from './selectors';

type Day = ReturnType<typeof selectEventResultsDay>;

function* requestEventResultCounters({ payload }: ReturnType<typeof actions.fetchEventResultCountersV2>) {
  const { key, reqData } = payload;
  try {
    const hasGenericSports: boolean = yield call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
    const day: Day = yield select(selectEventResultsDay);
    const data: EventCountersById = yield call(getEventResultCounters, {
      ...reqData,
      ...day,
      aggregateByGeneric: payload.aggregateByGeneric ?? (hasGenericSports || undefined),
    });
    const stored: EventCountersById | null = yield select(selectEventResultCountersByFilterKey, key);
    if (!isEqualDepth(data, stored)) yield put(actions.eventResultCountersChanged({ key, data }));
    yield put(actions.fetchEventResultCountersSuccess({ key }));
    return true;
  } catch (error) {
    yield put(actions.fetchEventResultCountersError({ key, error: getErrorOrUnknown(error) }));
    return false;
  }
}

export function* resultCountersSaga() {
  yield takeLatestRequest(
    actions.fetchEventResultCountersV2,
    untilAnswered(requestEventResultCounters, actions.fetchEventResultCountersV2),
    selectEventResultsDay,
  );
}
