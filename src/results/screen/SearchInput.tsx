import { useAppDispatch, useAppSelector } from '@/core/store';
import { byEndpoint } from '../by-endpoint';
import { selectEventResultsFilterSearch } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { selectResultsFilterInputSearchText } from '../whole-day/selectors';
import { resultsProviderActions } from '../whole-day/slice';
import { SearchRow, type SearchRowProps } from './SearchRow';

type SearchInputProps = Pick<SearchRowProps, 'autoFocus' | 'hide'>;

const OlderSearchInput = (props: SearchInputProps) => {
  const dispatch = useAppDispatch();
  return (
    <SearchRow
      {...props}
      text={useAppSelector(selectResultsFilterInputSearchText)}
      setText={(text) => dispatch(resultsProviderActions.setSearchResultsFilter({ text }))}
    />
  );
};

const NewerSearchInput = (props: SearchInputProps) => {
  const dispatch = useAppDispatch();
  return (
    <SearchRow
      {...props}
      text={useAppSelector(selectEventResultsFilterSearch)}
      setText={(text) => dispatch(actions.setFilters({ filters: { searchQuery: text || undefined } }))}
    />
  );
};

export const SearchInput = byEndpoint(OlderSearchInput, NewerSearchInput);
