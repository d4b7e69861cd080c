import type { PropsWithChildren } from 'react';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { MIN_INTERVAL } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectIsAllCommonDataLoaded } from './loaded-lists';
import { selectCommonDataFetchItems } from './selectors';
import { commonDataProviderActions as actions, reducer, sliceKey } from './slice';
import { commonDataProviderSaga } from './workflow';

/** Registers the slice for the lists of sports, markets and currencies, but doesn't request these lists. */
export const useInjecteCommonDataStore = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: commonDataProviderSaga });
};

/**
 * Repeats failed requests for the server's lists of sports, markets and other data that rarely changes. With
 * `needsMissingLists`, also requests empty lists again.
 */
const useRequestAgain = (needsMissingLists: boolean) => {
  const dispatch = useAppDispatch();
  const isComplete = useAppSelector(selectIsAllCommonDataLoaded);
  const hasFailed = useAppSelector((state) => !!selectCommonDataFetchItems(state).error);
  const needsMore = needsMissingLists ? !isComplete : hasFailed;
  useInterval(() => dispatch(actions.refetchCommonData()), needsMore ? MIN_INTERVAL : null);
};

/**
 * Registers the slice for the server's lists of sports, markets and other data that rarely changes. Repeats failed
 * requests for these lists.
 */
export const useCommonDataProvider = () => {
  useInjecteCommonDataStore();
  useRequestAgain(!!globalConfig.FEATURE_FLAGS.FETCH_COMMON_DATA_NEW);
};

/**
 * @kept Not used by this app, but by other apps that share this code and use this component instead of
 * `useCommonDataProvider`. Repeats failed requests for the server's lists of sports, markets and other data that rarely
 * changes, but doesn't request empty lists again.
 */
export const CommonDataProvider = ({ children }: PropsWithChildren) => {
  useInjecteCommonDataStore();
  useRequestAgain(false);
  return children;
};
