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

const appStart = dayjs();

/** Every period ends when the app started, however long it has been running. */
export const DATE_PERIOD_BY_TITLE: Readonly<
  Record<Exclude<EDatePeriods, typeof EDatePeriods.Default>, DateRange>
> = {
  [EDatePeriods.AllTime]: [undefined, undefined],
  [EDatePeriods.Day]: [appStart.startOf('day'), appStart],
  [EDatePeriods.Week]: [appStart.subtract(7, 'day').startOf('day'), appStart],
  [EDatePeriods.Month]: [appStart.subtract(1, 'month').startOf('day'), appStart],
  [EDatePeriods.ThreeMonths]: [appStart.subtract(3, 'month').startOf('day'), appStart],
};

/** @kept */
export function getSelectedPeriodOptionValue<Option extends { id: unknown }>(
  options: readonly Option[],
  selected: Pick<Option, 'id'>,
): Option | undefined {
  return options.find(({ id }) => id === selected.id);
}
