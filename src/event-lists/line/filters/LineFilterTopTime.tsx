import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getScheduleTime } from '../period';
import { selectFilterIsTop, selectFilterPeriod } from '../selectors';
import { lineProviderActions as actions } from '../slice';
import { FilterGroupByTime } from './FilterGroupByTime';

/**
 * Two filters for upcoming events: one for the period in which they start, and one for events that the server has
 * marked as important ("top"). Both apply to all lists of upcoming events and tournaments.
 */
export const LineFilterTopTime = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  return (
    <FilterGroupByTime
      topState={useAppSelector(selectFilterIsTop)}
      activeFilter={useAppSelector(selectFilterPeriod).id}
      onPressTop={() => dispatch(actions.toggleFilterIsTop())}
      onPressTime={(chip) => dispatch(actions.setFilterPeriod(getScheduleTime(chip)))}
      styleProps={style}
    />
  );
};
