import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';

interface PageFocus {
  page?: Ref<View>;
  isHidden: boolean;
}

/** Returns whether the page is hidden, because another tab is open. */
export const usePageFocus = (_name: string): PageFocus => ({ isHidden: !useIsFocused() });
