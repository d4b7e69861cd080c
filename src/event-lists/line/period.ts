import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';

/** The events that begin within some hours from the choice on, or all. Times are empty where there is no limit. */
export interface Period {
  /** Of the chip that was chosen. */
  id: string;
  applicationTime: string;
  scheduledFrom: string;
  scheduledTo: string;
}

export interface TimeChip {
  id: string;
  label: string;
  /** Absent for all events. */
  length?: readonly [value: number, unit: ManipulateType];
  /** Of a chip whose period doesn't begin, or end, by the clock. */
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

/** The period that the chip stands for, from the given time on. */
export const getScheduleTime = (
  { id, length, scheduledFrom, scheduledTo }: TimeChip,
  from: Dayjs = dayjs(),
): Omit<Period, 'applicationTime'> => ({
  id,
  scheduledFrom: scheduledFrom ?? (length ? from.format(DATE_FORMAT) : ''),
  scheduledTo: scheduledTo ?? (length ? from.add(...length).format(DATE_FORMAT) : ''),
});

/**
 * The period as it lies now: "the next two hours" go on with the clock. They do so once a minute: a request that is
 * another one each time would replace the last before it is answered. One with times of its own stays.
 */
export const moveWithClock = (period: Period): Period => {
  const chip = FiltersGroupByTimeDic.find(({ id }) => id === period.id);
  const minute = dayjs().startOf('minute');
  if (!chip?.length || !minute.isAfter(period.scheduledFrom)) return period;
  const { scheduledTo } = getScheduleTime(chip, dayjs(period.scheduledFrom));
  return scheduledTo === period.scheduledTo ? { ...period, ...getScheduleTime(chip, minute) } : period;
};
