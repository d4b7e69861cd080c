import { useEffect, useLayoutEffect, useRef } from 'react';
import { useAnimatedScrollHandler, useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { useTransitionContext } from '../collapse/transition';
import type { ListFrame } from './list-frame';

/** Writes how far the list has scrolled into the page's transition, which goes back to 0 when the list goes. */
export const useListPlace = (
  { scroller, top, getShownTop, foldedTop }: Omit<ListFrame, 'isCovered' | 'stoppingTap'>,
  groupId?: number,
) => {
  const { transition } = useTransitionContext();
  const { offset, list } = scroller;
  /** Where the rows of a newly chosen group begin, and how much farther the header is folded than that. */
  const start = useSharedValue({ offset: 0, lead: 0 });

  useEffect(
    () => () => {
      // From farther down the header would stay folded at first.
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
    // The list reckons with it only once it scrolls: a change of its rows before that would make it jump.
    if (offset.value > 0) list.current?.scrollTo(offset.value - 1);
  }, [foldedTop, offset, list]);

  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.value = y;
    const { offset: begin, lead } = start.value;
    transition.value = begin > 0 ? y + lead * Math.min(y / begin, 1) : y;
  });
};
