import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';
import { selectAccountBalance, selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { selectAreBetsStatisticsAwaited, selectBetsStatisticsList } from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { useRunWhenVisible } from '../refresh/useRunWhenVisible';
import { StatsCard } from './StatsCard';

export const BalanceReportSkeleton = observer(() => (
  <View style={getStyleBalanceReportSkeleton(useTokenSubTheme()).block} aria-hidden />
));

/** Shows the number of the user's running bets and the sum of their stakes. */
export const BalanceReport = observer(() => {
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(selectIsGuest);
  const isAwaited = useAppSelector(
    (state) => !selectAccountUser(state) || selectAreBetsStatisticsAwaited(state),
  );
  const { betsStatisticsEntries } = useAppSelector(selectBetsStatisticsList);
  const balance = useAppSelector(selectAccountBalance);
  // Keep the order of these two hooks: `renewBetsStatistics` sends no request while `fetchBetsStatistics` is loading.
  useRunWhenVisible(useCallback(() => void dispatch(actions.fetchBetsStatistics()), [dispatch]));
  useRunWhenVisible(
    useCallback(() => void dispatch(actions.renewBetsStatistics()), [dispatch]),
    balance,
  );
  return (
    <View style={getStyleBalanceReport().container}>
      {isAwaited && !isGuest ? (
        <BalanceReportSkeleton />
      ) : (
        <StatsCard betsStatisticsEntries={isGuest ? undefined : betsStatisticsEntries} />
      )}
    </View>
  );
});

export const getStyleBalanceReport = makeStyleSheetFromTheme(() => ({ container: { padding: 12 } }));

export const getStyleBalanceReportSkeleton = makeStyleSheetFromTheme(({ Surface }) => ({
  block: { height: 40, borderRadius: 12, backgroundColor: Surface.ShadowPrimary },
}));
