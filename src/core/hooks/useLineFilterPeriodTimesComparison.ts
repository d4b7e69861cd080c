import dayjs from 'dayjs';
import { useInterval } from './useInterval';

interface LineFilterPeriodTimesComparison {
  /** `applicationTime` is when the filter was chosen; empty without one. */
  filterPeriod: { applicationTime: string };
  callback: () => void;
  selectedPeriodValue: string | undefined;
}

/** @kept Calls back every 2 s once the minute in which the line's period filter was chosen has passed. */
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
