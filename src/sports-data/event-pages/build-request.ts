import dayjs from 'dayjs';
import { DATE_FORMAT } from '../events/requests/date-format';
import type { EventsRequest } from '../events/requests/events-request';
import type { EventListFilters, EventListRequest, EventListState } from '../events/store/list-state';

const getPeriod = (period: EventListFilters['period']) => {
  const now = dayjs();
  if (typeof period === 'number' && period !== 0) {
    const other = now.add(period, 'hour');
    return period > 0 ? [now, other] : [other, now];
  }
  if (typeof period !== 'string') return undefined;
  const day = now.add(Number(period.split('-')[0]), 'day');
  return day.isValid() ? [day.startOf('day'), day.endOf('day')] : undefined;
};

/**
 * @kept Not used by this app, but by other apps that share this code and load event lists page by page. Returns the
 * request for the first page of a list.
 */
export const buildRequest = (list: EventListState, listRequest: EventListRequest): EventsRequest => {
  const { period, ...filters } = list.filters;
  const { scheduledFromNow, scheduledToNow, ...request } = { ...list.config, ...listRequest, ...filters };
  const now = dayjs();
  const [from, to] = getPeriod(period) ?? [scheduledFromNow && now, scheduledToNow && now];
  return {
    ...request,
    ...(from && { scheduledFrom: from.format(DATE_FORMAT) }),
    ...(to && { scheduledTo: to.format(DATE_FORMAT) }),
    pageKey: undefined,
  };
};
