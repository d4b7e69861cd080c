import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { HomeCarousel } from '../../carousel/HomeCarousel';
import { selectUpcomingEventsLoading } from '../data/selectors';
import { SearchButton } from '../header/SearchButton';
import { useTopBarHeight } from '../header/useTopBarHeight';
import { homeSlots } from '../slots';
import { EventTableHeader } from './EventTableHeader';
import { EventTableHeaderSkeleton } from './EventTableHeaderSkeleton';

export const HomeListHeader = observer(() => {
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const { FastGames } = homeSlots;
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
