import dayjs, { type Dayjs } from 'dayjs';

export const EDatePeriods = {
  AllTime: 'allTime',
  Day: 'day',
  Week: 'week',
  Month: 'month',
  ThreeMonths: 'threeMonths',
  /** No period is selected, so the dates from the date picker apply. */
  Default: '',
} as const;
export type EDatePeriods = (typeof EDatePeriods)[keyof typeof EDatePeriods];

type DateRange = readonly [from: Dayjs | undefined, to: Dayjs | undefined];

const untilNow = (from: (now: Dayjs) => Dayjs): DateRange => {
  const now = dayjs();
  return [from(now).startOf('day'), now];
};

/** Each date is computed when it is read, because the app may stay open for days. */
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

/** @kept Not used by this app, but by other apps that share this code and show the periods in a drop-down list. */
export function getSelectedPeriodOptionValue<Option extends { id: unknown }>(
  options: readonly Option[],
  selected: Pick<Option, 'id'>,
): Option | undefined {
  return options.find(({ id }) => id === selected.id);
}
