import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListOutdatedNotice } from '../live/ListOutdatedNotice';
import { useMainPageFetchData } from './data';
import { selectUpcomingEventsAreOutdated } from './data/selectors';
import { HomeHeader } from './header/HomeHeader';
import { HomeTable } from './table/HomeTable';

const Home = memo(() => (
  <>
    <HomeHeader />
    <View style={styles.fill} testID="home_screen">
      <HomeTable />
      <ListOutdatedNotice selectIsOutdated={selectUpcomingEventsAreOutdated} />
    </View>
  </>
));

export const HomeScreen = () => {
  useMainPageFetchData();
  return <Home />;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
