import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { mapScreenPropsToProps } from '@/core/navigation';
import { ILiveEventStoreTid } from '@/sports-data/open-event/event-stores';
import { LiveTablesScreenName } from '@/sports-data/sport-menu/menus';
import { FullScreenLoader } from '@/ui/loaders';
import { useResetLiveFilter } from '../live/useResetLiveFilter';
import { SportTabs } from '../sport-pages/SportTabs';
import { LiveEventsList } from './LiveEventsList';

const SportScreen = mapScreenPropsToProps(LiveEventsList);

export const LiveScreen = () => {
  const { clearEventId } = useInject(ILiveEventStoreTid);
  useFocusEffect(useCallback(() => clearEventId(), [clearEventId]));
  return (
    <SportTabs
      menu="live"
      routeName={LiveTablesScreenName.LiveTables}
      component={SportScreen}
      placeholder={<FullScreenLoader />}
      reset={useResetLiveFilter()}
    />
  );
};
