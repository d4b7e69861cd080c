import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { call, put, select } from '@/core/store/effects';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { untilAnswered } from '@/core/store/until-answered';
import { isEqual } from '@/core/utils/is-equal';
import { formatFetchEventCountersReqData } from '@/sports-data/counters/requests';
import type { dateToFilterDateRange } from '../server/day-range';
import { getEventResultCounters } from '../server/requests';
import { selectEventResultCountersByFilterKey } from './selectors';
import { resultCountersActions as actions } from './slice';

type Day = Partial<ReturnType<typeof dateToFilterDateRange>>;
type SelectDay = (state: RootState) => Day;
type FetchAction = (typeof actions)['fetchEventResultCounters' | 'fetchEventResultCountersV2'];

const requestEventResultCounters = (selectDay: SelectDay) =>
  function* ({ payload }: ReturnType<FetchAction>) {
    const { key, reqData } = payload;
    try {
      const hasGenericSports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
      const day = yield* select(selectDay);
      const data = yield* call(getEventResultCounters, {
        ...formatFetchEventCountersReqData(reqData),
        ...day,
        aggregateByGeneric: payload.aggregateByGeneric ?? (hasGenericSports || undefined),
      });
      const stored = yield* select(selectEventResultCountersByFilterKey, key);
      if (!isEqual(data, stored)) yield put(actions.eventResultCountersChanged({ key, data }));
      yield put(actions.fetchEventResultCountersSuccess({ key }));
      return true;
    } catch (error) {
      yield put(actions.fetchEventResultCountersError({ key, error: getErrorOrUnknown(error) }));
      return false;
    }
  };

/**
 * Requests the number of results of each sport, for the day that `selectDay` returns. Repeats a failed request until
 * the server responds.
 */
export const watchResultCounters = (fetchAction: FetchAction, selectDay: SelectDay) =>
  takeLatestRequest<ReturnType<FetchAction>>(
    fetchAction,
    untilAnswered(requestEventResultCounters(selectDay), fetchAction),
    selectDay,
  );
