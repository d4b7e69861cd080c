import type { UnknownAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type { ErrorPayload } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import type { OffsetPage } from '@/api/models/lists';
import { DATE_PERIOD_BY_TITLE } from '@/core/dates/periods';
import type { BetStatus, BetType, VirtualGameVendor } from '@/core/wire';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import type { BetsHistoryState } from './state';

/** What bets are asked for. */
export interface BetsRequest {
  status?: BetStatus;
  gameVendor?: VirtualGameVendor;
  types?: BetType[];
  createdFrom?: string;
  createdTo?: string;
  limit?: number;
  offset?: number;
}

export interface FetchBetsPayload {
  reqData: BetsRequest;
  /** What follows the answer. */
  sideEffects?: {
    onSuccess?: (answer: { reqData: BetsRequest; resData: OffsetPage<Bet> }) => UnknownAction;
    onError?: (error: ErrorPayload) => UnknownAction;
  };
}

/** A chosen period ends today, also when the app has been open since yesterday. */
const renewPeriod = ({ filters, layout: { selectedDatePeriod } }: BetsHistoryState): Filters => {
  if (!selectedDatePeriod) return filters;
  const [startDate = null, endDate = null] = DATE_PERIOD_BY_TITLE[selectedDatePeriod];
  return { ...filters, dates: { startDate, endDate } };
};

type Filters = Pick<BetsHistoryState['filters'], 'dates' | 'betsStatus' | 'betsTypes' | 'gameVendor'>;

/** Whole days of the device's own time, as texts: the client would turn a `Date` into another zone's day. */
const getDays = ({ startDate, endDate }: Filters['dates']) =>
  startDate && {
    createdFrom: dayjs(startDate).format(DATE_FORMAT),
    createdTo: dayjs(endDate ?? startDate)
      .endOf('day')
      .format(DATE_FORMAT),
  };

/** The filters that apply, as the server takes them. */
export const getFilters = ({ dates, betsStatus, betsTypes, gameVendor }: Filters): BetsRequest => ({
  ...(betsStatus && { status: betsStatus }),
  ...(gameVendor && { gameVendor }),
  ...(betsTypes && { types: betsTypes.map(({ value }) => value) }),
  ...getDays(dates),
});

export const getCurrentFilters = (state: BetsHistoryState) => getFilters(renewPeriod(state));
