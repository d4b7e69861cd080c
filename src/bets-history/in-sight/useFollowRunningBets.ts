import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { repeatInSight } from '@/platform/sight';
import { selectBetsHistoryPageIds, selectMainTabBetStatus } from '../data/selectors';
import { betsHistoryProviderActions } from '../data/slice';
import { EMainTabBetStatus } from '../data/vocabulary';

const INTERVAL = 15_000;

/** While the user looks at running bets their scores go on, and one that is lost moves no money that would tell of it. */
export const useFollowRunningBets = () => {
  const dispatch = useAppDispatch();
  const areRunning = useAppSelector(
    (state) =>
      selectMainTabBetStatus(state) === EMainTabBetStatus.Current &&
      selectBetsHistoryPageIds(state).length > 0,
  );
  useFocusEffect(
    useCallback(() => {
      if (!areRunning) return;
      return repeatInSight(() => dispatch(betsHistoryProviderActions.followHistoryBets()), INTERVAL);
    }, [areRunning, dispatch]),
  );
};
