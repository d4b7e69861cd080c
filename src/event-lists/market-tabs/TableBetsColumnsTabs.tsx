import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { HotProbabilityMarketType } from '@/core/wire';
import { MARKET_LABELS } from '@/markets/vocabulary/market-labels';
import { useGetGroupRelateToSportId } from '@/sports-data/reference/useGetGroupRelateToSportId';
import type { EPageEvent } from '@/sports-data/sport-menu/menus';
import { ETabsType, Tabs, TabsVM } from '@/ui/controls/tabs';
import { OUTCOME_TABS } from './outcome-tabs';

interface TableBetsColumnsTabsProps {
  /** Whose column is chosen. All lists of an owner show the same one. */
  owner: EPageEvent;
  /** The sport of the list. Without one, or one with markets of its own, the common markets are offered. */
  sportId?: number;
}

/** Chooses the market whose odds the cards of a list show. */
export const TableBetsColumnsTabs = ({ owner, sportId }: TableBetsColumnsTabsProps) => {
  const dispatch = useAppDispatch();
  const { selectTab, setTab } = OUTCOME_TABS[owner];
  const markets = useGetGroupRelateToSportId({ sportId, platform: 'mobile' })?.markets ?? EMPTY_ARRAY;
  const stored = useAppSelector(selectTab);
  const activeTab = markets.includes(stored) ? stored : markets[0];

  const choose = useCallback(
    (tab: HotProbabilityMarketType) => {
      for (const action of setTab(tab)) dispatch(action);
    },
    [dispatch, setTab],
  );

  // A sport that lacks the chosen market shows its first, and the cards must know.
  useFocusEffect(
    useCallback(() => {
      if (activeTab) choose(activeTab);
    }, [activeTab, choose]),
  );

  const vm = useMemo(() => {
    const tabs = markets.map((market) => ({ id: market, translationLabel: MARKET_LABELS[market] }));
    return new TabsVM(tabs, activeTab, (tab) => choose(tab as HotProbabilityMarketType));
  }, [markets, activeTab, choose]);

  return <Tabs type={ETabsType.SEGMENTED} vm={vm} style={styles.tabs} />;
};

// Also while the markets aren't known yet, or the list would jump when they are.
const styles = StyleSheet.create({ tabs: { flex: 1, minHeight: 32 } });
