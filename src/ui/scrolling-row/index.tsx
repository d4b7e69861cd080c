import { type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useSidewaysScroll } from '@/platform/sideways-scroll';

interface ScrollingRowProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** Pieces side by side, more than fit. Not only a finger moves them, a mouse does too. */
export const ScrollingRow = ({ ref, ...props }: ScrollingRowProps) => {
  const own = useRef<ScrollView>(null);
  const row = ref ?? own;
  useSidewaysScroll(row);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
};
