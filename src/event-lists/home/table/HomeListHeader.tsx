import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { HomeCarousel } from '../../carousel/HomeCarousel';
import { selectUpcomingEventsLoading } from '../data/selectors';
import { fastGamesSlot } from '../fast-games-slot';
import { IHomeHeaderVMTid } from '../header/home-header-vm';
import { SearchButton } from '../header/SearchButton';
import { EventTableHeader } from './EventTableHeader';
import { EventTableHeaderSkeleton } from './EventTableHeaderSkeleton';

export const HomeListHeader = observer(() => {
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const FastGames = fastGamesSlot.content;
  return (
    <>
      <View style={{ height: useInject(IHomeHeaderVMTid).height }} />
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
