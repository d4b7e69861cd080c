import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';

interface Arrival {
  /** For the view of the page. */
  page?: Ref<View>;
  isAway: boolean;
}

/** The pager of phones tells by itself which page a swipe brings, and does so while it still glides. */
export const useArrival = (_name: string): Arrival => ({ isAway: !useIsFocused() });
