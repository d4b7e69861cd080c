import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectResultsFilterDate } from '../provider/selectors';
import { resultsProviderActions } from '../provider/slice';
import { DayBar } from './DayBar';
import { ONE_DAY } from './days';

const moveByHours = (date: Date, days: number) => new Date(date.getTime() + days * ONE_DAY);

export const DatePickerResult = () => {
  const dispatch = useAppDispatch();
  const date = useAppSelector(selectResultsFilterDate);
  return (
    <DayBar
      date={new Date(date)}
      onChange={(day) => dispatch(resultsProviderActions.setDateFilter({ date: day.getTime() }))}
      move={moveByHours}
    />
  );
};
