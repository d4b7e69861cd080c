import { useAppDispatch, useAppSelector } from '@/core/store';
import { CompletionStatus } from '@/core/wire';
import { byEndpoint } from '../by-endpoint';
import { selectEventResultsFilterCompletionStatus } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { selectResultsFilter } from '../filters/selectors';
import { EResultFilter, resultsFiltersContainerActions } from '../filters/slice';
import { StatusChips } from './StatusChips';

const OlderResultFilters = () => {
  const dispatch = useAppDispatch();
  return (
    <StatusChips<EResultFilter>
      values={{ all: EResultFilter.ALL, live: EResultFilter.LIVE, ended: EResultFilter.ENDED }}
      current={useAppSelector(selectResultsFilter)}
      choose={(filter) => dispatch(resultsFiltersContainerActions.setResultsFilter({ filter }))}
    />
  );
};

const NewerResultFilters = () => {
  const dispatch = useAppDispatch();
  return (
    <StatusChips<CompletionStatus | undefined>
      values={{ all: undefined, live: CompletionStatus.Live, ended: CompletionStatus.Ended }}
      current={useAppSelector(selectEventResultsFilterCompletionStatus)}
      choose={(completionStatus) => dispatch(actions.setFilters({ filters: { completionStatus } }))}
    />
  );
};

export const ResultFilters = byEndpoint(OlderResultFilters, NewerResultFilters);
