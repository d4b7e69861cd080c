import { type RefObject, useMemo, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** The list of markets, for those who move it from outside. */
export interface PageScroller {
  offset: SharedValue<number>;
  /** Where a drag outside it would have it: it goes there at once, without a stop at the app's own thread. */
  goal: SharedValue<number>;
  /** Nothing while there are no markets. */
  list: RefObject<{ scrollTo(offset: number): void } | null>;
}

export interface ListFrame {
  /** How much of the list lies under the header at rest, and how much of it does just now. */
  top: SharedValue<number>;
  getShownTop(): number;
  /** About how much of it the folded header covers. */
  foldedTop: number;
  scroller: PageScroller;
  /** Something else is shown in the list's place. It keeps its own for when that is over. */
  isCovered: boolean;
  /** For the list: a tap that ends its gliding chooses nothing. */
  stoppingTap: ViewProps;
}

export const usePageScroller = (): PageScroller => {
  const offset = useSharedValue(0);
  const goal = useSharedValue(0);
  const list = useRef(null);
  return useMemo(() => ({ offset, goal, list }), [offset, goal]);
};
