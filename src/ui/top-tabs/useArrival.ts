import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';

interface Arrival {
  /** A ref for the view of the page. */
  page?: Ref<View>;
  isAway: boolean;
}

/** Tells whether the page is hidden. On phones, the pager focuses a page by itself while the swipe is still moving. */
export const useArrival = (_name: string): Arrival => ({ isAway: !useIsFocused() });
