import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { memo, useCallback } from 'react';
import { useFocusFetch } from '@/core/hooks/useFocusFetch';
import { useInject } from '@/core/ioc';
import { mapScreenPropsToProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { OddsPage } from '@/sports-data/odds-age';
import { EPageEvent, LiveTablesScreenName } from '@/sports-data/sport-menu/menus';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { Filter } from '@/ui/controls/chips';
import { useEventCardProps } from '../cards/useEventCardProps';
import { EmptyComponent } from '../list/EmptyComponent';
import { EventListSkeleton } from '../list/EventListSkeleton';
import { EventsList } from '../list/EventsList';
import { ListHeader } from '../list/ListHeader';
import { isEqualListShape } from '../list/list-shape';
import { FOCUS_FETCH_LIVE_POLLING_INTERVAL } from '../live/polling';
import {
  selectFilterIsTop,
  selectLiveCurrentAt,
  selectLiveEvents,
  selectLiveEventsIsLoading,
  selectLiveHasFailed,
} from '../live/selectors';
import { getFetchLiveReqData, liveContainerActions } from '../live/slice';
import { TableBetsColumnsTabs } from '../market-tabs/TableBetsColumnsTabs';
import { SportTabs } from '../sport-pages/SportTabs';

/** Returns a function that resets the filter of live events. Undefined if the filter isn't set. */
const useResetLiveFilter = () => {
  const dispatch = useAppDispatch();
  const isTop = useAppSelector(selectFilterIsTop);
  return isTop ? () => void dispatch(liveContainerActions.toggleFilterIsTop()) : undefined;
};

/**
 * The filter and market tabs above a list of live events. This is a separate memoized component, because the list
 * re-renders often.
 */
const LiveEventsListHeader = memo(({ sportId }: { sportId: number }) => {
  const dispatch = useAppDispatch();
  const isTop = useAppSelector(selectFilterIsTop);
  return (
    <ListHeader>
      <Filter isActive={isTop} onPress={() => dispatch(liveContainerActions.toggleFilterIsTop())} />
      <TableBetsColumnsTabs owner={EPageEvent.SportPageLiveEvent} sportId={sportId} />
    </ListHeader>
  );
});

const LiveEventsList = observer(({ sportId }: { sportId: number }) => {
  const dispatch = useAppDispatch();
  const { sportIdLive, setSportIdLive } = useInject(ISportsMenuStoreTid);
  const top = useAppSelector(selectFilterIsTop);
  const events = useAppSelector((state) => selectLiveEvents(state, { sportId }), isEqualListShape);
  const sections = useSectionListEvents(events, true);
  const loading = useAppSelector((state) => selectLiveEventsIsLoading(state, { sportId }));
  const hasFailed = useAppSelector(selectLiveHasFailed);
  const currentAt = useAppSelector((state) => selectLiveCurrentAt(state, { sportId }));
  const { eventCardData, onPressCell } = useEventCardProps(
    EPageEvent.SportPageLiveEvent,
    sportId,
    Number(sportIdLive),
  );

  const fetchLive = useCallback(
    () => dispatch(liveContainerActions.fetchLive(getFetchLiveReqData({ sportId, top }))),
    [dispatch, sportId, top],
  );
  useFocusEffect(useCallback(() => setSportIdLive(String(sportId)), [setSportIdLive, sportId]));
  useFetchBroadcastAvailability(events);
  useFocusFetch(fetchLive, FOCUS_FETCH_LIVE_POLLING_INTERVAL);

  return (
    <OddsPage currentAt={currentAt} hasFailed={hasFailed && !loading}>
      <LiveEventsListHeader sportId={sportId} />
      <EventsList
        // Reset the scroll position when the user switches between all events and important ("top") ones.
        key={String(top)}
        data={sections}
        eventCardData={eventCardData}
        onPressCell={onPressCell}
        isLiveEvents
        refresh={fetchLive}
        listEmptyComponent={
          <EmptyComponent loading={loading} hasFailed={hasFailed} isLive reset={useResetLiveFilter()} />
        }
      />
    </OddsPage>
  );
});

const SportScreen = mapScreenPropsToProps(LiveEventsList);

export const LiveScreen = () => (
  <SportTabs
    menu="live"
    routeName={LiveTablesScreenName.LiveTables}
    component={SportScreen}
    placeholder={<EventListSkeleton template={[2, 1, 2]} isLive />}
    reset={useResetLiveFilter()}
  />
);
