import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { selectResultCountersIdsList } from '../provider/selectors';
import { resultsProviderActions } from '../provider/slice';

/** Asks for the chosen day at each visit, and again when other sports have results. */
export const useLoadInitEventResultsData = () => {
  const dispatch = useAppDispatch();
  // By value: each answer brings a new list, and would be followed by the next request.
  const sportIds = useAppSelector(selectResultCountersIdsList, isEqualDepth);
  useFocusEffect(
    useCallback(() => {
      dispatch(resultsProviderActions.fetchResultCounters({}));
      if (sportIds.length > 0) dispatch(resultsProviderActions.fetchResultsBySports({ sportIds }));
    }, [dispatch, sportIds]),
  );
};
