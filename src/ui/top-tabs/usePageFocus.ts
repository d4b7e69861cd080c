import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';

interface PageFocus {
  page?: Ref<View>;
  isHidden: boolean;
}

/** Returns whether the page is hidden. Phones already treat a page as the current one while the user swipes to it. */
export const usePageFocus = (_name: string): PageFocus => ({ isHidden: !useIsFocused() });
