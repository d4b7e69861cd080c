import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { OddsPage } from '@/sports-data/odds-age';
import { useMainPageFetchData } from './data';
import { selectUpcomingEventsAreOutdated, selectUpcomingEventsCurrentAt } from './data/selectors';
import { HomeHeader } from './header/HomeHeader';
import { HomeTable } from './table/HomeTable';

const table = <HomeTable />;

const HomeOdds = () => (
  <OddsPage
    currentAt={useAppSelector(selectUpcomingEventsCurrentAt)}
    hasFailed={useAppSelector(selectUpcomingEventsAreOutdated)}
  >
    {table}
  </OddsPage>
);

const Home = memo(() => (
  <>
    <HomeHeader />
    <View style={styles.fill} testID="home_screen">
      <HomeOdds />
    </View>
  </>
));

export const HomeScreen = () => {
  useMainPageFetchData();
  return <Home />;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
