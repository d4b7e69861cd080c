import { memo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectResultsFilterInputSearchText } from '../provider/selectors';
import { resultsProviderActions } from '../provider/slice';
import { SearchRow } from './SearchRow';

interface SearchInputProps {
  autoFocus: boolean;
  hide: () => void;
}

export const SearchInput = memo((props: SearchInputProps) => {
  const dispatch = useAppDispatch();
  return (
    <SearchRow
      {...props}
      text={useAppSelector(selectResultsFilterInputSearchText)}
      setText={(text) => dispatch(resultsProviderActions.setSearchResultsFilter({ text }))}
    />
  );
});
