import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EDatePeriods } from '@/core/dates/periods';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Filter, FilterSelect } from '@/ui/controls/chips';
import { useDatePicker } from '@/ui/controls/date-picker';
import { ScrollingRow } from '@/ui/scrolling-row';
import { useTokenSubTheme } from '@/ui/theme';
import { selectBetsHistoryFiltersDates } from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';

const DAY_MONTH_FORMAT = 'D MMMM';

/** A button that selects a day. The list then shows only bets that were placed on this day. */
const DatePickerFilterSelect = observer(() => {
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

interface FilterGroupMyBetsProps<Id> {
  selectOptions?: readonly { id: Id; translationLabel: TextKey }[];
  activeId: Id;
  /** Selects an option, such as "Won". Also called if this option is already selected. */
  onPress: (id: Id) => void;
}

/** Filters for settled bets: a button that selects a day, and a row of options such as "Won". */
export const FilterGroupMyBets = observer(
  <Id extends string>({ selectOptions = [], activeId, onPress }: FilterGroupMyBetsProps<Id>) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { Divider } = useTokenSubTheme();
    return (
      <View style={styles.group}>
        <DatePickerFilterSelect />
        <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />
        <ScrollingRow contentContainerStyle={styles.options}>
          {selectOptions.map(({ id, translationLabel }) => (
            <Filter
              key={id}
              title={get(translationLabel)}
              isActive={id === activeId}
              onPress={() => onPress(id)}
            />
          ))}
        </ScrollingRow>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', paddingTop: 4, paddingLeft: 12, paddingBottom: 12 },
  divider: { width: 1, height: 12, marginLeft: 6 },
  options: { gap: 6, paddingLeft: 6, paddingRight: 12 },
});
