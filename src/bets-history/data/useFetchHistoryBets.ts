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

/** Asks for a page of bets at first, and whenever another one, other bets or another user's are wanted. */
export const useFetchHistoryBets = () => {
  const dispatch = useAppDispatch();
  const dates = useAppSelector(selectBetsHistoryDates);
  const betsStatus = useAppSelector(selectBetsHistoryBetsStatus);
  const gameVendor = useAppSelector(selectBetsHistoryGameVendor);
  const betsTypes = useAppSelector(selectBetsHistoryBetsTypes);
  const pagination = useAppSelector(selectBetsHistoryPagination);
  // Each renewal of the tokens brings a new record of the same user.
  const userId = useAppSelector((state) => selectAccountUser(state)?.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the workflow reads them itself
  useEffect(() => {
    dispatch(betsHistoryProviderActions.fetchHistoryBetsPage());
  }, [dispatch, dates, betsStatus, gameVendor, betsTypes, pagination, userId]);
};

export const useRefreshHistoryBets = () => {
  const dispatch = useAppDispatch();
  return useCallback(() => void dispatch(betsHistoryProviderActions.refreshHistoryBetsPage()), [dispatch]);
};
