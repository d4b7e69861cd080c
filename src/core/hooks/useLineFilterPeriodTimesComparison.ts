import dayjs from 'dayjs';
import { useInterval } from './useInterval';

interface LineFilterPeriodTimesComparison {
  /** `applicationTime` is the time at which the user selected a period to filter matches, or an empty text. */
  filterPeriod: { applicationTime: string };
  callback: () => void;
  selectedPeriodValue: string | undefined;
}

/**
 * @kept Not used by this app, but by a separate web client, whose users can select a period to see only the matches in
 * it. Calls the callback every two seconds once the clock shows a later minute than when the user selected the period.
 */
export function useLineFilterPeriodTimesComparison({
  filterPeriod: { applicationTime },
  callback,
  selectedPeriodValue,
}: LineFilterPeriodTimesComparison): void {
  const compare = () => {
    if (applicationTime && selectedPeriodValue && !dayjs().isSame(applicationTime, 'minute')) callback();
  };
  useInterval(compare, 2000, true);
}
