import { useAppDispatch, useAppSelector } from '@/core/store';
import { byEndpoint } from '../by-endpoint';
import { selectResultsFilterInputSearchText } from '../provider/selectors';
import { resultsProviderActions } from '../provider/slice';
import { selectEventResultsFilterSearch } from '../provider-v2/selectors';
import { actions } from '../provider-v2/slice';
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
