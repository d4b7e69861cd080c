import { type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { getListRole } from '@/platform/list-role';
import { useSidewaysScroll } from '@/platform/sideways-scroll';

interface ScrollingRowProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** A row that scrolls sideways, by touch as well as by mouse. */
export const ScrollingRow = ({ ref, role, ...props }: ScrollingRowProps) => {
  const own = useRef<ScrollView>(null);
  const row = ref ?? own;
  useSidewaysScroll(row);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      role={getListRole(role)}
      {...props}
    />
  );
};
