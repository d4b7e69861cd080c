import { useAppDispatch, useAppSelector } from '@/core/store';
import { byEndpoint } from '../by-endpoint';
import {
  selectAreEventResultsAwaited,
  selectEventResultsHasNextPage,
  selectEventResultsListFilters,
  selectGroupedEventResults,
  selectHaveEventResultsFailed,
  selectIsEventResultsNextPageLoading,
} from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import {
  selectResultsBySportIdAndByTournamentId,
  selectResultsFilter,
  selectResultsFilterSportId,
} from '../filters/selectors';
import { EResultFilter, resultsFiltersContainerActions } from '../filters/slice';
import {
  selectAreResultsAwaited,
  selectHaveResultsFailed,
  selectResultsFilterDate,
  selectSearchText,
} from '../whole-day/selectors';
import { ResultSections } from './ResultSections';

const OlderResultsList = () => {
  const dispatch = useAppDispatch();
  const date = useAppSelector(selectResultsFilterDate);
  const sportId = useAppSelector(selectResultsFilterSportId);
  const filter = useAppSelector(selectResultsFilter);
  const searchText = useAppSelector(selectSearchText);

  const reset = () => {
    dispatch(resultsFiltersContainerActions.setCurrentSportIdFilter({ sportId: undefined }));
    dispatch(resultsFiltersContainerActions.setResultsFilter({ filter: EResultFilter.ALL }));
  };
  return (
    <ResultSections
      sections={useAppSelector(selectResultsBySportIdAndByTournamentId)}
      subject={[date, sportId, filter, searchText].join()}
      isAwaited={useAppSelector(selectAreResultsAwaited)}
      hasFailed={useAppSelector(selectHaveResultsFailed)}
      reset={reset}
    />
  );
};

/** The "Reset" button selects this id, which no sport has. `useSportFallback` then selects all sports instead. */
const NO_SPORT = 0;

const NewerResultsList = () => {
  const dispatch = useAppDispatch();
  const hasNextPage = useAppSelector(selectEventResultsHasNextPage);
  const isNextPageLoading = useAppSelector(selectIsEventResultsNextPageLoading);

  const reset = () => {
    dispatch(actions.setFilters({ filters: { completionStatus: undefined } }));
    dispatch(actions.setFilters({ filters: { sportIds: [NO_SPORT], tournamentIds: undefined } }));
  };
  return (
    <ResultSections
      sections={useAppSelector(selectGroupedEventResults)}
      subject={JSON.stringify(useAppSelector(selectEventResultsListFilters))}
      isAwaited={useAppSelector(selectAreEventResultsAwaited)}
      hasFailed={useAppSelector(selectHaveEventResultsFailed)}
      reset={reset}
      onEndReached={() => dispatch(actions.fetchEventResultsListNextPage())}
      isNextPageLoading={hasNextPage && isNextPageLoading}
    />
  );
};

export const ResultsList = byEndpoint(OlderResultsList, NewerResultsList);
