import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { DefaultCountersReq } from '@/sports-data/counters/requests';
import { resultCountersActions } from './slice';

/** Asks how many results each sport has on the chosen day. */
export const fetchResultCountersOfDay = () =>
  resultCountersActions.fetchEventResultCountersV2({
    key: ESportsCounterType.RESULTS,
    reqData: DefaultCountersReq.RESULTS,
  });
