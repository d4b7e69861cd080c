import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { BetStatus } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ETabsType, Tabs, TabsVM } from '@/ui/controls/tabs';
import { HeaderRounded } from '@/ui/header/HeaderRounded';
import { ScrollingRow } from '@/ui/scrolling-row';
import { MAIN_BET_STATUS_TABS, SECTION_SELECT_OPTIONS } from '../card/vocabulary';
import {
  selectBetsHistoryBetsStatus,
  selectBetsHistoryGameVendor,
  selectMainTabBetStatus,
} from '../data/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { EMainTabBetStatus } from '../data/vocabulary';
import { FilterGroupMyBets } from '../filters/FilterGroupMyBets';
import { BalanceReport } from '../statistics/BalanceReport';
import { BET_HISTORY_SOURCES } from './sources';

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
