import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppSelector } from '@/core/store';
import { selectChanges } from '../data/selectors';

/**
 * Calls `run` when the screen becomes visible. While it is visible, calls `run` again after a return to the app, a
 * reconnection or a new bet, and when the value of `news` changes. Wrap `run` in `useCallback`, because each new
 * function is called, too.
 */
export const useRunWhenVisible = (run: () => void, news?: unknown) => {
  const changes = useAppSelector(selectChanges);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new values trigger another run
  useFocusEffect(useCallback(() => run(), [run, changes, news]));
};
