import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SportTabScreenName } from '@/core/navigation';
import { toIdsArray, useAppSelector } from '@/core/store';
import {
  EFavoritesEventsScreenName,
  LineTournamentScreenName,
  LiveTablesScreenName,
} from '@/sports-data/sport-menu/menus';
import { ETabsSkeletonType, TabSport, TabsSkeleton } from '@/ui/controls/tabs';
import { TabBar } from '@/ui/top-tabs';
import { useFavouriteSports } from '../favourites/useFavouriteSports';
import { selectEmptyMenuReason, useSportsOfMenu } from '../live/sports-counters';
import { createSportTabs } from '../sport-pages/sport-tabs';

const { SportLive, SportLine, SportFavorite } = SportTabScreenName;

/**
 * Returns a tab for each sport that has live, upcoming or favourite events, depending on the current screen. If there
 * are no live events, the screen for live events shows the sports of upcoming ones.
 */
const useMenu = () => {
  // `useRoute` returns the screen that contains these tabs, even if the page of a match is open on top of it. So the
  // tabs don't change while that page opens.
  const { name: screen } = useRoute();
  const liveSports = useSportsOfMenu('live');
  const lineSports = useSportsOfMenu('line');
  const favouriteSportIds = useFavouriteSports();
  return useMemo(() => {
    if (screen === SportFavorite)
      return createSportTabs(EFavoritesEventsScreenName.FavoritesEventsScreen, favouriteSportIds);
    if (screen === SportLive && liveSports.length > 0)
      return createSportTabs(LiveTablesScreenName.LiveTables, toIdsArray(liveSports));
    const tabs = createSportTabs(LineTournamentScreenName.LineTournaments, toIdsArray(lineSports));
    return screen === SportLine ? tabs : tabs.map((tab) => ({ ...tab, host: SportLine }));
  }, [screen, liveSports, lineSports, favouriteSportIds]);
};

const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

export const SportsTabBar = observer(() => {
  const tabs = useMenu();
  const { name: screen } = useRoute();
  const isLoading = useAppSelector(
    (state) =>
      screen !== SportFavorite &&
      selectEmptyMenuReason(state, screen === SportLine ? 'line' : 'live') === 'loading',
  );
  if (tabs.length > 0) return <TabBar tabs={tabs} TabItem={TabSport} scrollWhenChangeActive />;
  if (!isLoading) return null;
  return (
    <View aria-hidden style={styles.placeholders}>
      {PLACEHOLDERS.map((index) => (
        <TabsSkeleton key={index} type={ETabsSkeletonType.SPORT} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  placeholders: { flexDirection: 'row', gap: 6, marginLeft: 12, overflow: 'hidden' },
});
