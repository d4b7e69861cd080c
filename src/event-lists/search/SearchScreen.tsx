import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectInputSearch } from '@/sports-data/search/selectors';
import { SearchTabsType, searchProviderActions } from '@/sports-data/search/slice';
import { InputSearch } from '@/ui/controls/input';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { PageTitle } from '@/ui/page-title';
import { ScreenContainer } from '@/ui/screen';
import { SearchResult } from './results/SearchResult';

const TABS: (TabEntry & { id: SearchTabsType })[] = [
  { id: SearchTabsType.All, translationLabel: 'all' },
  { id: SearchTabsType.Events, translationLabel: 'events' },
  { id: SearchTabsType.Tournaments, translationLabel: 'championships' },
];

const SearchInput = observer(() => {
  const dispatch = useAppDispatch();
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  return (
    <InputSearch
      autoFocus
      value={useAppSelector(selectInputSearch)}
      onChangeText={(valueSearch) => dispatch(searchProviderActions.setSearch({ valueSearch }))}
      placeholder={get('search events and tournaments')}
      additionalCancelAction={goBack}
    />
  );
});

/**
 * Returns three tabs for the search results: everything, only events, or only tournaments. The first tab is selected
 * whenever the screen opens.
 */
const useTabs = () => {
  const dispatch = useAppDispatch();
  const [vm] = useState(
    () =>
      new TabsVM(TABS, SearchTabsType.All, (id) => {
        const tab = TABS.find((entry) => entry.id === id)?.id;
        if (tab) dispatch(searchProviderActions.setSearchTab({ tab }));
      }),
  );
  useEffect(() => void dispatch(searchProviderActions.setSearchTab({ tab: SearchTabsType.All })), [dispatch]);
  return vm;
};

export const SearchScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tabs = useTabs();
  return (
    <ScreenContainer hasTopInset>
      <PageTitle title={get('search')} />
      <View style={styles.header}>
        <SearchInput />
        <Tabs type={ETabsType.SEGMENTED} vm={tabs} />
      </View>
      <SearchResult />
    </ScreenContainer>
  );
});

const styles = StyleSheet.create({ header: { gap: 8, marginTop: 8, marginHorizontal: 16 } });
