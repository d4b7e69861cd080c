import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectResultsFilter } from '../filters/selectors';
import { EResultFilter, resultsFiltersContainerActions } from '../filters/slice';
import { StatusChips } from './StatusChips';

const ResultFiltersDic = [
  { label: 'all', value: EResultFilter.ALL },
  { label: 'live', value: EResultFilter.LIVE },
  { label: 'ended', value: EResultFilter.ENDED },
] as const;

export const ResultFilters = () => {
  const dispatch = useAppDispatch();
  return (
    <StatusChips<EResultFilter>
      chips={ResultFiltersDic}
      current={useAppSelector(selectResultsFilter)}
      choose={(filter) => dispatch(resultsFiltersContainerActions.setResultsFilter({ filter }))}
    />
  );
};
