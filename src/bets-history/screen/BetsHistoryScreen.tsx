import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectAccountBalance, selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { betsHistoryProviderActions, useBetsHistoryProvider } from '..';
import { useFetchHistoryBets } from '../data/useFetchHistoryBets';
import { useFollowRunningBets } from '../in-sight/useFollowRunningBets';
import { useInSight } from '../in-sight/useInSight';
import { History } from '../list/History';
import { HistoryBetsListSkeleton } from '../list/HistoryBetsList';
import { BetsHistoryHeader } from './BetsHistoryHeader';
import { Greetings } from './Greetings';

export const BetsHistory = observer(() => {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectAccountUser(state));
  const isGuest = useAppSelector(selectIsGuest);
  useFetchHistoryBets();
  // After the first page was asked for, as there is nothing to renew before. Other money often is a bet that has ended.
  const balance = useAppSelector(selectAccountBalance);
  const renew = useCallback(() => void dispatch(betsHistoryProviderActions.renewHistoryBets()), [dispatch]);
  useInSight(renew, balance);
  useFollowRunningBets();
  return (
    <View style={styles.screen}>
      <BetsHistoryHeader />
      {isGuest && <Greetings />}
      {isKnown && <History />}
      {!isGuest && !isKnown && <HistoryBetsListSkeleton />}
    </View>
  );
});

export const BetsHistoryContainer = () => {
  useBetsHistoryProvider();
  return <BetsHistory />;
};

/** The tab "My bets". */
export const BetsHistoryScreen = () => (
  <View style={styles.screen}>
    <BetsHistoryContainer />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
