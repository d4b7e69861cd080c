import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { HomeCarousel } from '../../carousel/HomeCarousel';
import { selectUpcomingEventsLoading } from '../../main-page/selectors';
import { fastGamesPlace } from '../fast-games-place';
import { SearchButton } from '../header/SearchButton';
import { useTopBarHeight } from '../header/useTopBarHeight';
import { EventTableHeader } from './EventTableHeader';
import { EventTableHeaderSkeleton } from './EventTableHeaderSkeleton';

export const HomeListHeader = observer(() => {
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const FastGames = fastGamesPlace.content;
  return (
    <>
      <View style={{ height: useTopBarHeight() }} />
      <SearchButton />
      <PartBoundary>
        <HomeCarousel />
      </PartBoundary>
      <PartBoundary>
        <FastGames isLoading={isLoading} />
      </PartBoundary>
      {isLoading ? <EventTableHeaderSkeleton /> : <EventTableHeader />}
    </>
  );
});
