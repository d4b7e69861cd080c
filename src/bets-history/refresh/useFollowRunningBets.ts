import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { selectMainTabBetStatus } from '../data/selectors';
import { betsHistoryProviderActions } from '../data/slice';
import { EMainTabBetStatus } from '../data/vocabulary';

const INTERVAL_MS = 15_000;

/**
 * Requests running bets regularly while they are visible, because the server doesn't notify the app of new scores and
 * lost bets.
 */
export const useFollowRunningBets = () => {
  const dispatch = useAppDispatch();
  const areRunning = useAppSelector((state) => selectMainTabBetStatus(state) === EMainTabBetStatus.Current);
  useFocusEffect(
    useCallback(() => {
      if (!areRunning) return;
      return repeatWhileVisible(() => dispatch(betsHistoryProviderActions.followHistoryBets()), INTERVAL_MS);
    }, [areRunning, dispatch]),
  );
};
