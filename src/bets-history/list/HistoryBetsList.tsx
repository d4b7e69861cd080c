import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo } from 'react';
import { ActivityIndicator, type DimensionValue, StyleSheet, View } from 'react-native';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { BorderGradientVolume } from '@/ui/buttons';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { WindowedList } from '@/ui/windowed-list';
import { BetHistory } from '../card/BetHistory';
import {
  makeSelectDisplayBet,
  selectBetsHistoryDataBetsFetchItems,
  selectBetsHistoryDataBetsHasMore,
  selectBetsHistoryPageIds,
  selectBetsHistoryPagination,
} from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { useRefreshHistoryBets } from '../data/useFetchHistoryBets';
import { useRunWhenVisible } from '../refresh/useRunWhenVisible';
import { SaleCard } from '../sale-card/SaleCard';

const Bar = observer(({ width, height }: { width: DimensionValue; height: number }) => (
  <View style={[getStyleHistoryBetSkeleton(useTokenSubTheme()).bar, { width, height }]} />
));

const HistoryBetSkeleton = observer(() => {
  const themed = getStyleHistoryBetSkeleton(useTokenSubTheme());
  return (
    <View style={styles.skeleton} aria-hidden>
      <BorderGradientVolume borderRadius={12}>
        <View style={themed.card}>
          <View style={styles.skeletonRow}>
            <Bar width={102} height={20} />
            <Bar width={40} height={20} />
          </View>
          <View style={[styles.skeletonRow, styles.secondRow]}>
            <Bar width={58} height={16} />
            <Bar width={140} height={16} />
          </View>
          <View style={themed.divider} />
          <Bar width={156} height={16} />
        </View>
      </BorderGradientVolume>
    </View>
  );
});

const getStyleHistoryBetSkeleton = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  card: { padding: 12, borderRadius: 12, backgroundColor: Surface.BgSecondary },
  bar: { borderRadius: 8, backgroundColor: Surface.ShadowPrimary },
  divider: { height: 1, marginVertical: 8, backgroundColor: Divider.Primary },
}));

const Footer = observer(({ loading }: { loading: boolean }) => {
  const { Content } = useTokenSubTheme();
  // Leave more space while the bet slip's button covers the end of the list.
  const withCoupon = useAppSelector((state) => selectBasketOutcomesLength(state) > 0);
  if (loading) return <ActivityIndicator color={Content.Secondary} style={styles.loading} />;
  return <View style={withCoupon ? styles.aboveCoupon : styles.space} />;
});

export const HistoryBetsListSkeleton = () => [1, 2, 3].map((place) => <HistoryBetSkeleton key={place} />);

const Bet = ({ id }: { id: string }) => {
  const bet = useAppSelector(useMemo(() => makeSelectDisplayBet(id), [id]));
  const Card = globalConfig.FEATURE_FLAGS.NEW_BET_HISTORY ? SaleCard : BetHistory;
  return bet && <Card bet={bet} />;
};

// Set a key, because the list uses the same component again for another bet while the user scrolls. Without a key, that
// bet would be expanded if the last one was.
const renderBet = ({ item }: { item: string }) => <Bet key={item} id={item} />;
const getKey = (id: string) => id;

/** Receives cash-out prices while the list is visible. */
const useCashout = () => {
  const dispatch = useAppDispatch();
  const isOn = globalConfig.FEATURE_FLAGS.CASHOUT;
  const follow = useCallback(() => void (isOn && dispatch(actions.subscribeCashoutSSE())), [dispatch, isOn]);
  const stop = useCallback(() => void (isOn && dispatch(actions.unsubscribeCashoutSSE())), [dispatch, isOn]);
  useRunWhenVisible(follow);
  useFocusEffect(useCallback(() => stop, [stop]));
};

/** The list of bets. Each card reads its own bet, so the list re-renders only when bets are added or removed. */
export const HistoryBetsList = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const ids = useAppSelector(selectBetsHistoryPageIds);
  const hasMore = useAppSelector(selectBetsHistoryDataBetsHasMore);
  const { limit, offset } = useAppSelector(selectBetsHistoryPagination);
  const { loading, refreshLoading, error } = useAppSelector(selectBetsHistoryDataBetsFetchItems);
  // A failed request counts as loading, because the app repeats it automatically.
  const isAwaited = loading || refreshLoading || !!error;
  const refresh = useRefreshHistoryBets();
  useCashout();

  const showMore = () => {
    // Request the next page even during a pull to refresh, because the list calls this function only once when the user
    // reaches its end.
    if (hasMore && !loading && !error) dispatch(actions.setPagination({ offset: offset + limit }));
  };

  if (ids.length === 0 && !isAwaited) {
    return <NoDataComponent icon="MyBets" title={get('display your bets')} containerStyle={styles.noBets} />;
  }
  const end = <Footer loading={loading || !!error} />;
  return (
    <WindowedList
      data={ids}
      keyExtractor={getKey}
      renderItem={renderBet}
      empty={
        <>
          <HistoryBetsListSkeleton />
          {end}
        </>
      }
      footer={end}
      onEndReached={showMore}
      onEndReachedThreshold={0.2}
      showsFailedRows
      refresh={refresh}
      isRefreshing={refreshLoading}
    />
  );
});

const styles = StyleSheet.create({
  noBets: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  loading: { alignSelf: 'center', paddingVertical: 12 },
  space: { height: 12 },
  aboveCoupon: { height: 64 },
  skeleton: { paddingTop: 8, paddingHorizontal: 12 },
  skeletonRow: { flexDirection: 'row', justifyContent: 'space-between' },
  secondRow: { marginTop: 4 },
});
