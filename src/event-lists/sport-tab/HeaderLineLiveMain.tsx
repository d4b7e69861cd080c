import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { SPORT_NAVIGATOR_CONST, SportTabScreenName } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TabCommon } from '@/ui/controls/tabs';
import { HeaderRounded } from '@/ui/header/HeaderRounded';
import { TabBar } from '@/ui/top-tabs';
import { LineTournamentsFilter } from '../line/filters/LineTournamentsFilter';
import { SportsTabBar } from './SportsTabBar';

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

const styles = StyleSheet.create({ rows: { gap: 8, paddingVertical: 12 } });
