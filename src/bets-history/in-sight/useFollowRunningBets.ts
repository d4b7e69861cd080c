import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { selectMainTabBetStatus } from '../data/selectors';
import { betsHistoryProviderActions } from '../data/slice';
import { EMainTabBetStatus } from '../data/vocabulary';

const INTERVAL = 15_000;

/**
 * While the user looks at running bets their scores go on, and one that is lost moves no money that would tell of it. A
 * bet may be listed late, too.
 */
export const useFollowRunningBets = () => {
  const dispatch = useAppDispatch();
  const areRunning = useAppSelector((state) => selectMainTabBetStatus(state) === EMainTabBetStatus.Current);
  useFocusEffect(
    useCallback(() => {
      if (!areRunning) return;
      return repeatWhileVisible(() => dispatch(betsHistoryProviderActions.followHistoryBets()), INTERVAL);
    }, [areRunning, dispatch]),
  );
};
