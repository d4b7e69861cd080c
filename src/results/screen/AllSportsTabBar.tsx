import { memo, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { selectResultsFilterSportId } from '../filters/selectors';
import { resultsFiltersContainerActions } from '../filters/slice';
import { selectResultCountersIdsList } from '../provider/selectors';
import { SportTabs } from './SportTabs';

export const AllSportsTabBar = memo(() => {
  const dispatch = useAppDispatch();
  const sportIds = useAppSelector(selectResultCountersIdsList, isEqualDepth);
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
});
