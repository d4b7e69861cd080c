import { mapScreenPropsToProps } from '@/core/navigation';
import { LiveTablesScreenName } from '@/sports-data/sport-menu/menus';
import { FullScreenLoader } from '@/ui/loaders';
import { useResetLiveFilter } from '../live/useResetLiveFilter';
import { SportTabs } from '../sport-pages/SportTabs';
import { LiveEventsList } from './LiveEventsList';

const SportScreen = mapScreenPropsToProps(LiveEventsList);

export const LiveScreen = () => (
  <SportTabs
    menu="live"
    routeName={LiveTablesScreenName.LiveTables}
    component={SportScreen}
    placeholder={<FullScreenLoader />}
    reset={useResetLiveFilter()}
  />
);
