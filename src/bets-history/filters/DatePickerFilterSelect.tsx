import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { EDatePeriods } from '@/core/dates/periods';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { FilterSelect } from '@/ui/controls/chips';
import { useDatePicker } from '@/ui/controls/date-picker';
import { selectBetsHistoryFiltersDates } from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';

export const DAY_MONTH_FORMAT = 'D MMMM';

/** A button that selects a day. The list then shows only bets that were placed on this day. */
export const DatePickerFilterSelect = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const ask = useDatePicker();
  const { startDate } = useAppSelector(selectBetsHistoryFiltersDates);
  const allTime = get('all time');

  const choose = () =>
    ask({
      maximumDate: new Date(),
      onConfirm: (date) => dispatch(actions.setDatePickerRangeValues([dayjs(date).startOf('day').toDate()])),
      testID: 'datePickerFilterSelect',
    });
  const clear = () => {
    dispatch(actions.setDatePeriod(EDatePeriods.AllTime));
    dispatch(actions.setDatePickerRangeValues([]));
  };

  return (
    <FilterSelect
      title={startDate ? dayjs(startDate).format(DAY_MONTH_FORMAT) : allTime}
      isActive={!!startDate}
      onPress={choose}
      onClose={clear}
    />
  );
});
