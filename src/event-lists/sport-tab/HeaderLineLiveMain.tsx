import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { SPORT_NAVIGATOR_CONST, SportTabScreenName } from '@/core/navigation';
import { toIdsArray, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import {
  EFavoritesEventsScreenName,
  LineTournamentScreenName,
  LiveTablesScreenName,
} from '@/sports-data/sport-menu/menus';
import { ETabsSkeletonType, TabCommon, TabSport, TabsSkeleton } from '@/ui/controls/tabs';
import { HeaderRounded } from '@/ui/header/HeaderRounded';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { TabBar } from '@/ui/top-tabs';
import { useFavouriteSports } from '../favourites/useFavouriteSports';
import { LineFilterTopTime } from '../line/filters/LineFilterTopTime';
import { selectEmptyMenuReason, useSportsOfMenu } from '../live/sports-counters';
import { createSportTabs } from '../sport-pages/SportPages';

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

const SportsTabBar = observer(() => {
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

/**
 * The filters for upcoming events, such as one that shows only important ("top") events. Only visible above the list of
 * tournaments.
 */
const LineTournamentsFilter = observer(() => {
  const themed = getStyleLineTournamentsFilter(useTokenSubTheme());
  // Don't use `currentRoute` of the navigation service here, because the filters would then disappear while the page of
  // a match slides over them.
  const isLine = useRoute().name === SportTabScreenName.SportLine;
  const hasLists = useSportsOfMenu('line').length > 0;
  if (!isLine || !hasLists) return null;
  return (
    <View style={themed.block}>
      <View style={themed.divider} />
      <LineFilterTopTime />
    </View>
  );
});

const menus = SPORT_NAVIGATOR_CONST.tabs.filter(
  ({ routeName }) =>
    routeName !== SportTabScreenName.SportFavorite || globalConfig.FEATURE_FLAGS.FAVORITE_EVENTS_ENABLED,
);

/** The header above the live, upcoming and favourite events. */
export const HeaderLineLiveMain = observer(() => (
  <HeaderRounded title={useInject(ILocalizationServiceTid).get('sport')}>
    <View style={styles.rows}>
      <TabBar tabs={menus} TabItem={TabCommon} getCurrentRouteType="FromRoute" />
      <SportsTabBar />
      <LineTournamentsFilter />
    </View>
  </HeaderRounded>
));

const styles = StyleSheet.create({
  rows: { gap: 8, paddingVertical: 12 },
  placeholders: { flexDirection: 'row', gap: 6, marginLeft: 12, overflow: 'hidden' },
});

const getStyleLineTournamentsFilter = makeStyleSheetFromTheme(({ Divider }) => ({
  block: { gap: 8, paddingLeft: 12 },
  divider: { height: 1, marginRight: 12, backgroundColor: Divider.Primary },
}));
