import dayjs, { type Dayjs } from 'dayjs';

export const EDatePeriods = {
  AllTime: 'allTime',
  Day: 'day',
  Week: 'week',
  Month: 'month',
  ThreeMonths: 'threeMonths',
  /** The user hasn't selected a period, such as a week. The dates from the date picker apply instead. */
  Default: '',
} as const;
export type EDatePeriods = (typeof EDatePeriods)[keyof typeof EDatePeriods];

type DateRange = readonly [from: Dayjs | undefined, to: Dayjs | undefined];

const untilNow = (from: (now: Dayjs) => Dayjs): DateRange => {
  const now = dayjs();
  return [from(now).startOf('day'), now];
};

/**
 * The first and last date of each period by which users can filter their bets, such as a week. They are computed
 * whenever they are read, because the app may stay open for days.
 */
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

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the selected option of a drop-down list,
 * such as a week in a list of periods.
 */
export function getSelectedPeriodOptionValue<Option extends { id: unknown }>(
  options: readonly Option[],
  selected: Pick<Option, 'id'>,
): Option | undefined {
  return options.find(({ id }) => id === selected.id);
}
