import { useEffect, useLayoutEffect, useRef } from 'react';
import { useAnimatedScrollHandler, useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { useTransitionContext } from '../collapse/transition';
import type { ListFrame } from './list-frame';

/**
 * Returns a scroll handler that stores the scroll position in the page's `TransitionContext`, by which the header
 * collapses. The stored position returns to 0 when the list of markets is unmounted.
 */
export const useListScroll = (
  { scroller, top, getShownTop, foldedTop }: Omit<ListFrame, 'isCovered' | 'stoppingTap'>,
  groupId?: number,
) => {
  const { transition } = useTransitionContext();
  const { offset, list } = scroller;
  /**
   * `offset`: the scroll position at which a newly selected market group starts. `lead`: how many points further the
   * header is collapsed than it usually is at that position.
   */
  const start = useSharedValue({ offset: 0, lead: 0 });

  useEffect(
    () => () => {
      // At `EVENT_STATISTIC_INTERPOLATES`, the header is already collapsed. Starting the animation from a larger value
      // would delay the moment when the header begins to expand.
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
    // Scroll by one point, because the list of markets only notices a new height of the header when it scrolls.
    // Otherwise, the list would jump when its rows change next time.
    if (offset.value > 0) list.current?.scrollTo(offset.value - 1);
  }, [foldedTop, offset, list]);

  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.value = y;
    const { offset: begin, lead } = start.value;
    transition.value = begin > 0 ? y + lead * Math.min(y / begin, 1) : y;
  });
};
