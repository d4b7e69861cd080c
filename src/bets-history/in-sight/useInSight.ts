import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppSelector } from '@/core/store';
import { selectChanges } from '../data/selectors';

/**
 * Runs whenever the screen comes into sight. While it is, it runs again when the user comes back to the app, when a
 * lost connection is there again, when a bet was placed, and with other news. The function stays the same.
 */
export const useInSight = (run: () => void, news?: unknown) => {
  const changes = useAppSelector(selectChanges);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when to run again
  useFocusEffect(useCallback(() => run(), [run, changes, news]));
};
