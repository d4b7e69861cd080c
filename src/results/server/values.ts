import { DefaultCountersReq } from '@/sports-data/counters/requests';

/** The results of a page. */
export const MIN_PAGE_SIZE = 20;

/** Of all events that have begun, as requests name them. */
export const defaultResultsStatuses = DefaultCountersReq.RESULTS.statuses;
