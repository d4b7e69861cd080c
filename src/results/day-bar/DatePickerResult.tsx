import dayjs from 'dayjs';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { byEndpoint } from '../by-endpoint';
import { selectEventResultsFilterDate } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { dateToFilterDateRange } from '../server/day-range';
import { selectResultsFilterDate } from '../whole-day/selectors';
import { resultsProviderActions } from '../whole-day/slice';
import { DayBar } from './DayBar';

const ONE_DAY = 86_400_000;

const moveByHours = (date: Date, days: number) => new Date(date.getTime() + days * ONE_DAY);

const OlderDatePickerResult = () => {
  const dispatch = useAppDispatch();
  const date = useAppSelector(selectResultsFilterDate);
  return (
    <DayBar
      date={new Date(date)}
      onChange={(day) => dispatch(resultsProviderActions.setDateFilter({ date: day.getTime() }))}
      move={moveByHours}
    />
  );
};

/**
 * Adds calendar days instead of 24 hours, because `date` is the start of a day. When the clocks are set back, a day has
 * 25 hours, and 24 hours later would still be the same day.
 */
const moveByCalendar = (date: Date, days: number) => dayjs(date).add(days, 'day').toDate();

const NewerDatePickerResult = () => {
  const dispatch = useAppDispatch();
  const choose = (day: Date) => {
    const filters = { ...dateToFilterDateRange(day), tournamentIds: undefined };
    dispatch(actions.setFilters({ filters, shouldUpdateCounters: true }));
  };
  return (
    <DayBar date={useAppSelector(selectEventResultsFilterDate)} onChange={choose} move={moveByCalendar} />
  );
};

export const DatePickerResult = byEndpoint(OlderDatePickerResult, NewerDatePickerResult);
