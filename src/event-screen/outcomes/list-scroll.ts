import { type RefObject, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import type { ViewProps } from 'react-native';
import {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';
import { EVENT_STATISTIC_INTERPOLATES, useTransitionContext } from '../pieces/collapse';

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

/**
 * Returns a handler for scroll events. It stores the scroll position in the page's `TransitionContext`, from which the
 * header reads how far to collapse. The position returns to 0 when the list of markets is unmounted.
 */
export const useListScroll = (
  { scroller, top, getShownTop, foldedTop }: Omit<ListFrame, 'isCovered' | 'stoppingTap'>,
  groupId?: number,
) => {
  const { transition } = useTransitionContext();
  const { offset, list } = scroller;
  /**
   * When the user selects another group of markets, the list scrolls back up to `offset`. The page's header would then
   * expand, because its height depends on the scroll position. To prevent this, `lead` is added to the position that
   * the header reads.
   */
  const start = useSharedValue({ offset: 0, lead: 0 });

  useEffect(
    () => () => {
      // When the list of markets disappears, for example because a search finds none, expand the header by animating
      // the scroll position to 0. The header only changes below `EVENT_STATISTIC_INTERPOLATES`, so skip greater
      // positions. Otherwise, the header would react late.
      transition.value = Math.min(transition.value, EVENT_STATISTIC_INTERPOLATES);
      transition.value = withTiming(0, defaultTiming);
      offset.value = 0;
    },
    [transition, offset],
  );

  const shownGroup = useRef(groupId);
  useLayoutEffect(() => {
    if (shownGroup.current === groupId) return;
    shownGroup.current = groupId;
    const hidden = Math.max(0, top.value - getShownTop());
    start.value = { offset: hidden, lead: Math.min(transition.value, top.value) - hidden };
    list.current?.scrollTo(hidden);
  }, [groupId, top, getShownTop, start, transition, list]);

  const knownTop = useRef(foldedTop);
  useLayoutEffect(() => {
    if (knownTop.current === foldedTop) return;
    knownTop.current = foldedTop;
    // Scroll by one point when the height of the collapsed header has changed. The list of markets only notices this
    // change when it scrolls, and would otherwise jump later.
    if (offset.value > 0) list.current?.scrollTo(offset.value - 1);
  }, [foldedTop, offset, list]);

  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.value = y;
    const { offset: begin, lead } = start.value;
    transition.value = begin > 0 ? y + lead * Math.min(y / begin, 1) : y;
  });
};
