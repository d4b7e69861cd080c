import type { PropsWithChildren } from 'react';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { MIN_INTERVAL } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectIsAllCommonDataLoaded } from './loaded-lists';
import { selectCommonDataFetchItems } from './selectors';
import { commonDataProviderActions as actions, reducer, sliceKey } from './slice';
import { commonDataProviderSaga } from './workflow';

/** Registers the slice with the lists of sports, markets and currencies. The caller must request the lists. */
export const useInjecteCommonDataStore = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: commonDataProviderSaga });
};

/**
 * Requests the lists of sports, markets and so on again after a failure or, with `needsMissingLists`, as long as a list
 * is missing.
 */
const useRequestAgain = (needsMissingLists: boolean) => {
  const dispatch = useAppDispatch();
  const isComplete = useAppSelector(selectIsAllCommonDataLoaded);
  const hasFailed = useAppSelector((state) => !!selectCommonDataFetchItems(state).error);
  const needsMore = needsMissingLists ? !isComplete : hasFailed;
  useInterval(() => dispatch(actions.refetchCommonData()), needsMore ? MIN_INTERVAL : null);
};

/**
 * Registers the lists that contain the names of sports, markets and outcomes, and requests them until all have loaded.
 */
export const useCommonDataProvider = () => {
  useInjecteCommonDataStore();
  useRequestAgain(!!globalConfig.FEATURE_FLAGS.FETCH_COMMON_DATA_NEW);
};

/**
 * @kept Not used by this app, but by other apps that share this code and register the slice with a component. Requests
 * the lists again only after a failure.
 */
export const CommonDataProvider = ({ children }: PropsWithChildren) => {
  useInjecteCommonDataStore();
  useRequestAgain(false);
  return children;
};
