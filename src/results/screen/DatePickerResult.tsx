import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useToday } from '@/core/hooks/useToday';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getDateLocale } from '@/localization/dates';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button, IconButton } from '@/ui/buttons';
import { useDatePicker } from '@/ui/controls/date-picker';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { byEndpoint } from '../by-endpoint';
import { selectEventResultsFilterDate } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { dateToFilterDateRange } from '../server/day-range';
import { selectResultsFilterDate } from '../whole-day/selectors';
import { resultsProviderActions } from '../whole-day/slice';

const DAY_MONTH_FORMAT = 'D MMMM';

const isToday = (date: Date) => dayjs(date).isSame(dayjs(), 'day');

/** Returns "5 May", or "5 May 2024" for another year than the current one. */
const formatDay = (date: Date, locale: string) =>
  dayjs(date)
    .locale(locale)
    .format(dayjs(date).isSame(dayjs(), 'year') ? DAY_MONTH_FORMAT : `${DAY_MONTH_FORMAT} YYYY`);

/**
 * Returns the same time on another day. With the start of the day instead, adding 24 hours could lead to the same day,
 * because a day has 25 hours when the clocks are set back.
 */
const withDay = (date: Date, day: Date) => {
  const moved = new Date(date);
  moved.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return moved;
};

interface DayBarProps {
  /** Any time of the selected day. */
  date: Date;
  onChange: (date: Date) => void;
  /** Returns the next or previous day. */
  move: (date: Date, days: 1 | -1) => Date;
}

/** Shows the selected day between two arrows. The user can't select days after today. */
const DayBar = observer(({ date, onChange, move }: DayBarProps) => {
  const { get, currentLocale = LocaleCode.En } = useInject(ILocalizationServiceTid);
  const openDatePicker = useDatePicker();
  const styles = getStyleDatePickerResult(useTokenSubTheme());
  useToday();
  return (
    <View style={styles.row}>
      <IconButton
        size="M"
        iconName="ChevronLeft"
        accessibilityLabel={get('previous day')}
        onPress={() => onChange(move(date, -1))}
      />
      <Button
        type="SECONDARY"
        size="M"
        leftComponentName="Date"
        text={formatDay(date, getDateLocale(currentLocale))}
        onPress={() =>
          openDatePicker({
            date,
            maximumDate: new Date(),
            onConfirm: (day) => onChange(withDay(date, day)),
            testID: 'datePickerResult',
          })
        }
        style={styles.day}
      />
      <IconButton
        size="M"
        iconName="IconChevronRight"
        accessibilityLabel={get('next day')}
        disabled={isToday(date)}
        onPress={() => onChange(move(date, 1))}
      />
    </View>
  );
});

const ONE_DAY = 86_400_000;

const moveByHours = (date: Date, days: number) => new Date(date.getTime() + days * ONE_DAY);

const OlderDatePickerResult = () => {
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

/**
 * Adds calendar days instead of 24 hours, because `date` is the start of a day. When the clocks are set back, a day has
 * 25 hours, and 24 hours later would still be the same day.
 */
const moveByCalendar = (date: Date, days: number) => dayjs(date).add(days, 'day').toDate();

const NewerDatePickerResult = () => {
  const dispatch = useAppDispatch();
  const choose = (day: Date) => {
    const filters = { ...dateToFilterDateRange(day), tournamentIds: undefined };
    dispatch(actions.setFilters({ filters, shouldUpdateCounters: true }));
  };
  return (
    <DayBar date={useAppSelector(selectEventResultsFilterDate)} onChange={choose} move={moveByCalendar} />
  );
};

export const DatePickerResult = byEndpoint(OlderDatePickerResult, NewerDatePickerResult);

const getStyleDatePickerResult = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Divider.Primary,
    backgroundColor: Surface.BgTertiary,
  },
  day: { flex: 1 },
}));
