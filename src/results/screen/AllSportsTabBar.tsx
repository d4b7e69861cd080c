import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { ESportsCounterType } from '@/sports-data/counters/counter-types';
import { byEndpoint } from '../by-endpoint';
import { selectResultCountersSportIds } from '../counters/selectors';
import { selectEventResultsFilterSportIds } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { selectResultsFilterSportId } from '../filters/selectors';
import { resultsFiltersContainerActions } from '../filters/slice';
import { selectResultCountersIdsList } from '../whole-day/selectors';
import { SportTabs } from './SportTabs';

const OlderSportsTabBar = () => {
  const dispatch = useAppDispatch();
  const sportIds = useAppSelector(selectResultCountersIdsList, isEqual);
  const sportId = useAppSelector(selectResultsFilterSportId);
  const isGone = !!sportId && !sportIds.includes(sportId);

  useEffect(() => {
    if (isGone) dispatch(resultsFiltersContainerActions.setCurrentSportIdFilter({ sportId: undefined }));
  }, [isGone, dispatch]);
  return (
    <SportTabs
      sportIds={sportIds}
      activeId={sportId ?? 'all'}
      choose={(id) => dispatch(resultsFiltersContainerActions.setCurrentSportIdFilter({ sportId: id }))}
    />
  );
};

const NewerSportsTabBar = () => {
  const dispatch = useAppDispatch();
  const sportIds = useAppSelector(
    (state) => selectResultCountersSportIds(state, ESportsCounterType.RESULTS),
    isEqual,
  );
  const chosen = useAppSelector(selectEventResultsFilterSportIds) ?? [];
  const choose = (id?: number) =>
    dispatch(actions.setFilters({ filters: { sportIds: id ? [id] : sportIds, tournamentIds: undefined } }));
  return <SportTabs sportIds={sportIds} activeId={chosen.length > 1 ? 'all' : chosen[0]} choose={choose} />;
};

export const AllSportsTabBar = byEndpoint(OlderSportsTabBar, NewerSportsTabBar);
