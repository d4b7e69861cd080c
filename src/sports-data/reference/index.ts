import type { PropsWithChildren } from 'react';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { MIN_INTERVAL } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectIsAllCommonDataLoaded } from './loaded-lists';
import { selectCommonDataFetchItems } from './selectors';
import { commonDataProviderActions as actions, reducer, sliceKey } from './slice';
import { commonDataProviderSaga } from './workflow';

/** Registers the slice, and leaves it to the caller to ask. */
export const useInjecteCommonDataStore = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: commonDataProviderSaga });
};

/** After a failure, or as long as a list is missing. */
const useAskAgain = (asksForMissing: boolean) => {
  const dispatch = useAppDispatch();
  const isComplete = useAppSelector(selectIsAllCommonDataLoaded);
  const hasFailed = useAppSelector((state) => !!selectCommonDataFetchItems(state).error);
  const needsMore = asksForMissing ? !isComplete : hasFailed;
  useInterval(() => dispatch(actions.refetchCommonData()), needsMore ? MIN_INTERVAL : null);
};

/** Holds the lists by which events and odds are named, and asks for what is missing until all are there. */
export const useCommonDataProvider = () => {
  useInjecteCommonDataStore();
  useAskAgain(!!globalConfig.FEATURE_FLAGS.FETCH_COMMON_DATA_NEW);
};

/** @kept The same for what is drawn in it, in the older way. */
export const CommonDataProvider = ({ children }: PropsWithChildren) => {
  useInjecteCommonDataStore();
  useAskAgain(false);
  return children;
};
