import { DefaultCountersReq } from '@/sports-data/counters/requests';

/** The number of results per page. Pages are larger only if the app requests many results by their ids. */
export const MIN_PAGE_SIZE = 20;

/** The statuses of the events in the list of results, which contains running events as well as ended ones. */
export const defaultResultsStatuses = DefaultCountersReq.RESULTS.statuses;
