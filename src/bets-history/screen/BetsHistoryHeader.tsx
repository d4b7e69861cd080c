import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectAccountBalance, selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { BetStatus } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ETabsType, Tabs, TabsVM } from '@/ui/controls/tabs';
import { HeaderRounded } from '@/ui/header/HeaderRounded';
import { ScrollingRow } from '@/ui/scrolling-row';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { MAIN_BET_STATUS_TABS, SECTION_SELECT_OPTIONS } from '../card/vocabulary';
import {
  selectAreBetsStatisticsAwaited,
  selectBetsHistoryBetsStatus,
  selectBetsHistoryGameVendor,
  selectBetsStatisticsList,
  selectMainTabBetStatus,
} from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { EMainTabBetStatus } from '../data/vocabulary';
import { FilterGroupMyBets } from '../filters/FilterGroupMyBets';
import { useRunWhenVisible } from '../refresh/useRunWhenVisible';
import { StatsCard } from '../statistics/StatsCard';
import { BET_HISTORY_SOURCES } from './sources';

const BalanceReportSkeleton = observer(() => (
  <View style={getStyleBalanceReportSkeleton(useTokenSubTheme()).block} aria-hidden />
));

/** Shows the number of the user's running bets and the sum of their stakes. */
const BalanceReport = observer(() => {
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

const getStyleBalanceReport = makeStyleSheetFromTheme(() => ({ container: { padding: 12 } }));

const getStyleBalanceReportSkeleton = makeStyleSheetFromTheme(({ Surface }) => ({
  block: { height: 40, borderRadius: 12, backgroundColor: Surface.ShadowPrimary },
}));

/** Tabs for running and settled bets. */
export const HistoryTabs = () => {
  const dispatch = useAppDispatch();
  const active = useAppSelector(selectMainTabBetStatus);
  const tabs = MAIN_BET_STATUS_TABS.map(({ label, value }) => ({ id: value, translationLabel: label }));
  const choose = (id: unknown) => {
    const tab = MAIN_BET_STATUS_TABS.find(({ value }) => value === id);
    if (tab && id !== active) dispatch(actions.setMainTabBetStatus(tab.value));
  };
  return <Tabs type={ETabsType.COMMON} vm={new TabsVM(tabs, active, choose, true)} style={styles.tabs} />;
};

/**
 * Tabs above the list of settled bets. "Sport" shows bets on matches. The other tabs show bets on virtual games, such
 * as "Fast games".
 */
export const VirtualGames = () => {
  const dispatch = useAppDispatch();
  const active = useAppSelector(selectBetsHistoryGameVendor);
  const tabs = BET_HISTORY_SOURCES.map(({ title, value }) => ({ id: value, textLabel: title }));
  const choose = (id: unknown) => {
    const source = BET_HISTORY_SOURCES.find(({ value }) => value === id);
    if (source && id !== active) dispatch(actions.setFilterGameVendor(source.value));
  };
  return (
    <ScrollingRow role="tablist" style={styles.games} contentContainerStyle={styles.gamesRow}>
      <Tabs type={ETabsType.ROUND} vm={new TabsVM(tabs, active ?? undefined, choose, true)} />
    </ScrollingRow>
  );
};

/** The row of filters above the settled bets: a button that selects a day, and options such as "Won". */
export const SelectBetTypeList = observer(() => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const active = useAppSelector(selectBetsHistoryBetsStatus);
  const choose = (id: BetStatus) => {
    if (id !== active) dispatch(actions.setFilterBetStatus(id));
    void reportEvent(EAPP_METRICA_EVENTS.HISTORY_BET_FILTER, { filter: id });
  };
  return <FilterGroupMyBets selectOptions={SECTION_SELECT_OPTIONS} activeId={active} onPress={choose} />;
});

export const BetsHistoryHeader = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const isCurrent = useAppSelector(selectMainTabBetStatus) === EMainTabBetStatus.Current;
  return (
    <HeaderRounded title={get('my bets')}>
      <HistoryTabs />
      {isCurrent ? (
        <BalanceReport />
      ) : (
        <>
          <VirtualGames />
          <SelectBetTypeList />
        </>
      )}
    </HeaderRounded>
  );
});

const styles = StyleSheet.create({
  tabs: { marginTop: 12, paddingHorizontal: 12 },
  games: { flexGrow: 0, marginTop: 12, marginBottom: 8 },
  gamesRow: { paddingHorizontal: 12 },
});
