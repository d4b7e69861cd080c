import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';

interface PageFocus {
  page?: Ref<View>;
  isHidden: boolean;
}

/** Tells whether the page is hidden. On phones, the pager focuses a page by itself while the swipe is still moving. */
export const usePageFocus = (_name: string): PageFocus => ({ isHidden: !useIsFocused() });
