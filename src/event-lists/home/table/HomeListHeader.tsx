import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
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
      <HomeCarousel />
      <FastGames isLoading={isLoading} />
      {isLoading ? <EventTableHeaderSkeleton /> : <EventTableHeader />}
    </>
  );
});
