import dayjs from 'dayjs';
import { useInterval } from '../useInterval';

interface LineFilterPeriodTimesComparison {
  /**
   * `applicationTime` is the time at which the user selected a period, such as the next two hours, to see only its
   * matches. An empty text means that no period is selected.
   */
  filterPeriod: { applicationTime: string };
  callback: () => void;
  selectedPeriodValue: string | undefined;
}

/**
 * @kept Not used by this app, but by a separate web client that can list only the matches of the next two hours, for
 * example. Calls `callback` if `applicationTime` isn't in the current minute, because these two hours must then start
 * later.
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
