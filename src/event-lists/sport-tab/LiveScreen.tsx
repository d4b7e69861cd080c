import { mapScreenPropsToProps } from '@/core/navigation';
import { LiveTablesScreenName } from '@/sports-data/sport-menu/menus';
import { EventListSkeleton } from '../list/EventListSkeleton';
import { useResetLiveFilter } from '../live/useResetLiveFilter';
import { SportTabs } from '../sport-pages/SportTabs';
import { LiveEventsList } from './LiveEventsList';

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
