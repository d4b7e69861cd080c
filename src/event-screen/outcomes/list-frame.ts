import { type RefObject, useMemo, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** Lets the event page's header read and change the scroll position of the list of markets. */
export interface PageScroller {
  offset: SharedValue<number>;
  /**
   * When the user drags the header, the list of markets scrolls to this position. This happens on the UI thread, so the
   * list follows the finger without delay.
   */
  goal: SharedValue<number>;
  /** Scrolls the list of markets. `current` is null while there are no markets. */
  list: RefObject<{ scrollTo(offset: number): void } | null>;
}

export interface ListFrame {
  /** The height of the event page's header before the user scrolls down. `getShownTop` returns its current height. */
  top: SharedValue<number>;
  getShownTop(): number;
  /** The approximate height of the event page's header after the user has scrolled down. */
  foldedTop: number;
  scroller: PageScroller;
  /** True while a message covers the list of markets, for example because the match is suspended. */
  isCovered: boolean;
  /**
   * Props for the list of markets, or on iPhones for each of its rows. If the user taps the moving list to stop it, these props prevent the tap from
   * pressing an odd.
   */
  stoppingTap: ViewProps;
}

export const usePageScroller = (): PageScroller => {
  const offset = useSharedValue(0);
  const goal = useSharedValue(0);
  const list = useRef(null);
  return useMemo(() => ({ offset, goal, list }), [offset, goal]);
};
