import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';

/** The period in which the listed events start. Empty times mean no limit. */
export interface Period {
  /**
   * The id of the button with which the user chose this period. For example, "3" is the id of the button for the next
   * four hours.
   */
  id: string;
  applicationTime: string;
  scheduledFrom: string;
  scheduledTo: string;
}

export interface TimeChip {
  id: string;
  label: string;
  /** Shows only events that start within this time from now, such as the next two hours. */
  length?: readonly [value: number, unit: ManipulateType];
  /** Hides events that start before this time, such as "2030-05-01T18:00:00+02:00". */
  scheduledFrom?: string;
  scheduledTo?: string;
}

export const INITIAL_FILTER_PERIOD_ID = '1';

export const initialPeriod: Period = {
  id: INITIAL_FILTER_PERIOD_ID,
  applicationTime: '',
  scheduledFrom: '',
  scheduledTo: '',
};

export const FiltersGroupByTimeDic: readonly TimeChip[] = [
  { id: INITIAL_FILTER_PERIOD_ID, label: 'all' },
  { id: '2', label: '2', length: [2, 'hour'] },
  { id: '3', label: '4', length: [4, 'hour'] },
  { id: '4', label: '8', length: [8, 'hour'] },
  { id: '5', label: '12', length: [12, 'hour'] },
  { id: '6', label: '24', length: [1, 'day'] },
];

/** Returns the period that the user selects with a chip such as "2 hours", starting at the given time. */
export const getScheduleTime = (
  { id, length, scheduledFrom, scheduledTo }: TimeChip,
  from: Dayjs = dayjs(),
): Omit<Period, 'applicationTime'> => ({
  id,
  scheduledFrom: scheduledFrom ?? (length ? from.format(DATE_FORMAT) : ''),
  scheduledTo: scheduledTo ?? (length ? from.add(...length).format(DATE_FORMAT) : ''),
});

/**
 * Moves a period such as "the next two hours" to the current time. The times change only once a minute, so that
 * repeated requests are equal and don't cancel each other. Periods with fixed times stay the same.
 */
export const moveWithClock = (period: Period): Period => {
  const chip = FiltersGroupByTimeDic.find(({ id }) => id === period.id);
  const minute = dayjs().startOf('minute');
  if (!chip?.length || !minute.isAfter(period.scheduledFrom)) return period;
  const { scheduledTo } = getScheduleTime(chip, dayjs(period.scheduledFrom));
  return scheduledTo === period.scheduledTo ? { ...period, ...getScheduleTime(chip, minute) } : period;
};
