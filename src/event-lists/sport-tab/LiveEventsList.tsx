import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqualListShape } from '@/event-lists/equality/lists';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { OddsPage } from '@/sports-data/odds-age';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { useEventCardProps } from '../cards/useEventCardProps';
import { EmptyComponent } from '../list/EmptyComponent';
import { EventsList } from '../list/EventsList';
import { getFetchLiveReqData } from '../live/request';
import {
  selectFilterIsTop,
  selectLiveCurrentAt,
  selectLiveEvents,
  selectLiveEventsIsLoading,
  selectLiveHasFailed,
} from '../live/selectors';
import { liveContainerActions } from '../live/slice';
import { FOCUS_FETCH_LIVE_POLLING_INTERVAL, useFocusFetch } from '../live/useFocusFetch';
import { useResetLiveFilter } from '../live/useResetLiveFilter';
import { LiveEventsListHeader } from './LiveEventsListHeader';

export const LiveEventsList = observer(({ sportId }: { sportId: number }) => {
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
