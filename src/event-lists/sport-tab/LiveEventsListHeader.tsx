import { memo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { Filter } from '@/ui/controls/chips';
import { ListHeader } from '../list/ListHeader';
import { selectFilterIsTop } from '../live/selectors';
import { liveContainerActions } from '../live/slice';
import { TableBetsColumnsTabs } from '../market-tabs/TableBetsColumnsTabs';

/**
 * The filter and market tabs above a list of live events. This is a separate memoized component, because the list
 * re-renders often.
 */
export const LiveEventsListHeader = memo(({ sportId }: { sportId: number }) => {
  const dispatch = useAppDispatch();
  const isTop = useAppSelector(selectFilterIsTop);
  return (
    <ListHeader>
      <Filter isActive={isTop} onPress={() => dispatch(liveContainerActions.toggleFilterIsTop())} />
      <TableBetsColumnsTabs owner={EPageEvent.SportPageLiveEvent} sportId={sportId} />
    </ListHeader>
  );
});
