import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectAccountBalance, selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { betsHistoryProviderActions, useBetsHistoryProvider } from '..';
import { useFetchHistoryBets } from '../data/useFetchHistoryBets';
import { History } from '../list/History';
import { HistoryBetsListSkeleton } from '../list/HistoryBetsList';
import { useFollowRunningBets } from '../refresh/useFollowRunningBets';
import { useRunWhenVisible } from '../refresh/useRunWhenVisible';
import { BetsHistoryHeader } from './BetsHistoryHeader';
import { Greetings } from './Greetings';

export const BetsHistory = observer(() => {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectAccountUser(state));
  const isGuest = useAppSelector(selectIsGuest);
  useFetchHistoryBets();
  // Update the bets when the balance changes, because a bet has probably been settled. Call `useFetchHistoryBets`
  // before this, so that the first page is already loading and isn't requested twice.
  const balance = useAppSelector(selectAccountBalance);
  const renew = useCallback(() => void dispatch(betsHistoryProviderActions.renewHistoryBets()), [dispatch]);
  useRunWhenVisible(renew, balance);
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

/** The screen of the tab "My bets". */
export const BetsHistoryScreen = () => (
  <View style={styles.screen}>
    <BetsHistoryContainer />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
