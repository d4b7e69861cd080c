import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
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
import { Footer } from './Footer';
import { HistoryBetSkeleton } from './HistoryBetSkeleton';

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
});
