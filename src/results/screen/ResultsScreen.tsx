import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { useInjectReducer } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NavBar, NavigationBack } from '@/ui/header';
import { NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { reducer, sliceKey } from '../filters/slice';
import { ResultsList } from '../list/ResultsList';
import { AllSportsTabBar } from './AllSportsTabBar';
import { DatePickerResult } from './DatePickerResult';
import { ResultFilters } from './ResultFilters';
import { SearchButton, SearchInput, useSearchRow } from './ResultsSearch';
import { useLoadInitEventResultsData } from './useLoadInitEventResultsData';
import { useRenewLiveResults } from './useRenewLiveResults';

const ResultsPage = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { BgTertiary } = useTokenSubTheme().Surface;
  const { shownInput, autoFocus, open, hide } = useSearchRow();
  useLoadInitEventResultsData();
  useRenewLiveResults();
  return (
    <ScreenContainer
      hasTopInset
      hasBottomInset
      topInsetColor={BgTertiary}
      bottomInsetColor={BgTertiary}
      style={{ backgroundColor: BgTertiary }}
    >
      <NavBar
        leftComponent={<NavigationBack />}
        centerComponent={<NavigationTitleHeader title={get('results')} />}
        rightComponent={!shownInput && <SearchButton onPress={open} />}
      />
      {shownInput && <SearchInput autoFocus={autoFocus} hide={hide} />}
      <AllSportsTabBar />
      <ResultFilters />
      <ResultsList />
      <DatePickerResult />
    </ScreenContainer>
  );
});

export const ResultsScreen = () => {
  useInjectReducer({ key: sliceKey, reducer });
  return <ResultsPage />;
};
