import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TopBar } from '@/ui/header';
import { useTokenSubTheme } from '@/ui/theme';
import { selectUpcomingEventsLoading } from '../data/selectors';
import { IHomeHeaderVMTid } from './home-header-vm';

const TopBarSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View style={styles.placeholders} aria-hidden>
      <View style={[styles.circle, { backgroundColor }]} />
      <View style={[styles.bar, { backgroundColor }]} />
    </View>
  );
});

/** The top bar of the home page. It doesn't scroll with the page. */
export const HomeHeader = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const { height } = useInject(IHomeHeaderVMTid);
  const backgroundColor = useTokenSubTheme().Surface.BgPrimary;
  return (
    <View style={[styles.header, { height, backgroundColor }]} testID="home.header">
      {isLoading ? (
        <TopBarSkeleton />
      ) : (
        <TopBar title={get('home')} logo={globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, justifyContent: 'flex-end' },
  placeholders: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    marginBottom: 6,
  },
  circle: { width: 32, height: 32, borderRadius: 16 },
  bar: { width: 195, height: 32, borderRadius: 16 },
});
