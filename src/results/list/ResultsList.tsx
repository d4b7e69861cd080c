import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  selectResultsBySportIdAndByTournamentId,
  selectResultsFilter,
  selectResultsFilterSportId,
  selectSearchText,
} from '../filters/selectors';
import { EResultFilter, resultsFiltersContainerActions } from '../filters/slice';
import { selectAreResultsAwaited, selectResultsFilterDate } from '../provider/selectors';
import { ResultSections } from './ResultSections';

export const ResultsList = () => {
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
      isLoading={useAppSelector(selectAreResultsAwaited)}
      reset={reset}
    />
  );
};
