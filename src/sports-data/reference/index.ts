import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { MIN_INTERVAL } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectIsAllCommonDataLoaded } from './loaded-lists';
import { selectCommonDataFetchItems } from './selectors';
import { commonDataProviderActions as actions, reducer, sliceKey } from './slice';
import { commonDataProviderSaga } from './workflow';

/** Holds the lists by which events and odds are named, and asks for what is missing until all are there. */
export const useCommonDataProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: commonDataProviderSaga });
  const dispatch = useAppDispatch();
  const asksForMissing = globalConfig.FEATURE_FLAGS.FETCH_COMMON_DATA_NEW;
  const isComplete = useAppSelector(selectIsAllCommonDataLoaded);
  const hasFailed = useAppSelector((state) => !!selectCommonDataFetchItems(state).error);
  const needsMore = asksForMissing ? !isComplete : hasFailed;
  useInterval(
    () => dispatch(asksForMissing ? actions.refetchCommonData() : actions.fetchCommonData()),
    needsMore ? MIN_INTERVAL : null,
  );
};
