import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { DefaultCountersReq } from '@/sports-data/counters/requests';
import { resultCountersActions } from './slice';

/** Requests the number of results of each sport on the selected day. */
export const fetchResultCountersOfDay = () =>
  resultCountersActions.fetchEventResultCountersV2({
    key: ESportsCounterType.RESULTS,
    reqData: DefaultCountersReq.RESULTS,
  });
