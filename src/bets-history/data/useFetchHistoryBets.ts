import { useCallback, useEffect } from 'react';
import { selectAccountUser } from '@/account/provider/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  selectBetsHistoryBetsStatus,
  selectBetsHistoryBetsTypes,
  selectBetsHistoryDates,
  selectBetsHistoryGameVendor,
  selectBetsHistoryPagination,
} from './selectors';
import { betsHistoryProviderActions } from './slice';

/** Requests a page of bets when the screen opens, and whenever the filters, the page or the user change. */
export const useFetchHistoryBets = () => {
  const dispatch = useAppDispatch();
  const dates = useAppSelector(selectBetsHistoryDates);
  const betsStatus = useAppSelector(selectBetsHistoryBetsStatus);
  const gameVendor = useAppSelector(selectBetsHistoryGameVendor);
  const betsTypes = useAppSelector(selectBetsHistoryBetsTypes);
  const pagination = useAppSelector(selectBetsHistoryPagination);
  // Compare users by id, because each new access token replaces the user object.
  const userId = useAppSelector((state) => selectAccountUser(state)?.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the filters and the page only trigger the request
  useEffect(() => {
    dispatch(betsHistoryProviderActions.fetchHistoryBetsPage());
  }, [dispatch, dates, betsStatus, gameVendor, betsTypes, pagination, userId]);
};

export const useRefreshHistoryBets = () => {
  const dispatch = useAppDispatch();
  return useCallback(() => void dispatch(betsHistoryProviderActions.refreshHistoryBetsPage()), [dispatch]);
};
