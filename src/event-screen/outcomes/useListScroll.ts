import { useEffect, useLayoutEffect, useRef } from 'react';
import { useAnimatedScrollHandler, useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { useTransitionContext } from '../collapse/transition';
import type { ListFrame } from './list-frame';

/**
 * Returns a scroll handler that updates the page's `TransitionContext`. The value returns to 0 when the list is
 * unmounted.
 */
export const useListScroll = (
  { scroller, top, getShownTop, foldedTop }: Omit<ListFrame, 'isCovered' | 'stoppingTap'>,
  groupId?: number,
) => {
  const { transition } = useTransitionContext();
  const { offset, list } = scroller;
  /**
   * The scroll position at which a newly selected group starts, and how much further the header is collapsed than this
   * position alone would cause.
   */
  const start = useSharedValue({ offset: 0, lead: 0 });

  useEffect(
    () => () => {
      // Start the animation at most where the header has just collapsed. From further down, the header would only begin
      // to expand after a moment.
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
    // Scroll by one point, because the list only takes the new height into account when it scrolls. Without this, the
    // next change of its rows would make it jump.
    if (offset.value > 0) list.current?.scrollTo(offset.value - 1);
  }, [foldedTop, offset, list]);

  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.value = y;
    const { offset: begin, lead } = start.value;
    transition.value = begin > 0 ? y + lead * Math.min(y / begin, 1) : y;
  });
};
