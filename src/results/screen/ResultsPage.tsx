import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NavBar, NavigationBack } from '@/ui/header';
import { NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { DatePickerResult } from '../day-bar/DatePickerResult';
import { selectEventResultsFilterSearch } from '../day-in-pages/selectors';
import { ResultsList } from '../list/ResultsList';
import { selectResultsFilterInputSearchText } from '../whole-day/selectors';
import { AllSportsTabBar } from './AllSportsTabBar';
import { ResultFilters } from './ResultFilters';
import { SearchButton } from './SearchButton';
import { SearchInput } from './SearchInput';
import { useLoadInitEventResultsData } from './useLoadInitEventResultsData';
import { useRenewLiveResults } from './useRenewLiveResults';

/**
 * Shows and hides the search field. If it still contains a text from the user's last visit to this screen, it is
 * visible from the start.
 */
const useSearchRow = () => {
  const selectText = globalConfig.FEATURE_FLAGS.NEW_RESULTS_ENDPOINT
    ? selectEventResultsFilterSearch
    : selectResultsFilterInputSearchText;
  const hasText = useAppSelector((state) => !!selectText(state).trim());
  const [shownInput, setShownInput] = useState(hasText);
  const [wasOpened, setWasOpened] = useState(false);
  return {
    shownInput,
    autoFocus: wasOpened,
    open: () => {
      setShownInput(true);
      setWasOpened(true);
    },
    hide: () => setShownInput(false),
  };
};

export const ResultsPage = observer(() => {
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
