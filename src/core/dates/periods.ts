import dayjs, { type Dayjs } from 'dayjs';

export const EDatePeriods = {
  AllTime: 'allTime',
  Day: 'day',
  Week: 'week',
  Month: 'month',
  ThreeMonths: 'threeMonths',
  /** No period chosen: the dates typed into the date picker apply. */
  Default: '',
} as const;
export type EDatePeriods = (typeof EDatePeriods)[keyof typeof EDatePeriods];

type DateRange = readonly [from: Dayjs | undefined, to: Dayjs | undefined];

const untilNow = (from: (now: Dayjs) => Dayjs): DateRange => {
  const now = dayjs();
  return [from(now).startOf('day'), now];
};

/** Read anew each time: an app may stay open for days. */
export const DATE_PERIOD_BY_TITLE: Readonly<
  Record<Exclude<EDatePeriods, typeof EDatePeriods.Default>, DateRange>
> = {
  [EDatePeriods.AllTime]: [undefined, undefined],
  get [EDatePeriods.Day]() {
    return untilNow((now) => now);
  },
  get [EDatePeriods.Week]() {
    return untilNow((now) => now.subtract(7, 'day'));
  },
  get [EDatePeriods.Month]() {
    return untilNow((now) => now.subtract(1, 'month'));
  },
  get [EDatePeriods.ThreeMonths]() {
    return untilNow((now) => now.subtract(3, 'month'));
  },
};

/** @kept */
export function getSelectedPeriodOptionValue<Option extends { id: unknown }>(
  options: readonly Option[],
  selected: Pick<Option, 'id'>,
): Option | undefined {
  return options.find(({ id }) => id === selected.id);
}
