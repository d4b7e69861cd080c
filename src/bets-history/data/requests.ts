import type { UnknownAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';
import type { ErrorPayload } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import type { OffsetPage } from '@/api/models/lists';
import { DATE_PERIOD_BY_TITLE } from '@/core/dates/periods';
import type { BetStatus, BetType, VirtualGameVendor } from '@/core/wire';
import type { BetsHistoryState } from './state';

/** The filters and the page of a request for bets. */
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
  /** Functions that return the action to dispatch when the bets have loaded, or when loading them has failed. */
  sideEffects?: {
    onSuccess?: (response: { reqData: BetsRequest; resData: OffsetPage<Bet> }) => UnknownAction;
    onError?: (error: ErrorPayload) => UnknownAction;
  };
}

/** Recalculates the dates of a selected period such as "today", because the user may have selected it yesterday. */
const renewPeriod = ({ filters, layout: { selectedDatePeriod } }: BetsHistoryState): Filters => {
  if (!selectedDatePeriod) return filters;
  const [startDate = null, endDate = null] = DATE_PERIOD_BY_TITLE[selectedDatePeriod];
  return { ...filters, dates: { startDate, endDate } };
};

type Filters = Pick<BetsHistoryState['filters'], 'dates' | 'betsStatus' | 'betsTypes' | 'gameVendor'>;

/**
 * Returns the selected days as texts in the device's time zone. The API client would convert `Date` objects to a
 * different time zone.
 */
const getDays = ({ startDate, endDate }: Filters['dates']) =>
  startDate && {
    createdFrom: dayjs(startDate).format(DATE_FORMAT),
    createdTo: dayjs(endDate ?? startDate)
      .endOf('day')
      .format(DATE_FORMAT),
  };

export const getFilters = ({ dates, betsStatus, betsTypes, gameVendor }: Filters): BetsRequest => ({
  ...(betsStatus && { status: betsStatus }),
  ...(gameVendor && { gameVendor }),
  ...(betsTypes && { types: betsTypes.map(({ value }) => value) }),
  ...getDays(dates),
});

export const getCurrentFilters = (state: BetsHistoryState) => getFilters(renewPeriod(state));
