import dayjs from 'dayjs';
import { useInterval } from './useInterval';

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
 * @kept Not used by this app, but by a separate web client, whose users can filter matches by a period. Calls
 * `callback` every two seconds after the minute in which the user set this filter, so that the client can update the
 * period.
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
