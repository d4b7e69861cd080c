import { useEffect, useMemo, useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { isIOS } from '@/core/config';
import type { ITabsModel } from './tab-model';

/** A list may still be scrolling for this long after the last touch. */
const GLIDE_TIME_MS = 3000;

/** A finger that moves farther than this to the side swipes to the next tab. */
const SWIPE_DISTANCE = 20;

/**
 * Takes the touch away from the button under the finger as soon as the user swipes to the next tab. iPhones report the
 * swipe itself too late if it is quick, so it would also press the button.
 */
const { panHandlers: cancelPressOnSwipe } = PanResponder.create({
  onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
    Math.abs(dx) > SWIPE_DISTANCE && Math.abs(dy) < Math.abs(dx) / 2,
});

const waiting = new Set<() => void>();

/**
 * On iPhones, the page of a new tab is only created after the user has stopped scrolling. This function creates it
 * immediately. Call it when the user touches the tab bar, because the user may open the new tab.
 */
export const addWaitingTabs = () => {
  for (const show of waiting) show();
};

/**
 * On iPhones, delays changes of the tabs while the user scrolls a list, because new tabs would stop the scrolling. Pass
 * the returned `touches` to the view of each page, so that this function notices the scrolling. They also prevent a
 * swipe to the next tab from pressing a button.
 */
export const useTabsAfterScrolling = (tabs: readonly ITabsModel[]) => {
  const [shown, setShown] = useState(tabs);
  const restsFrom = useRef(0);
  const touches = useMemo(() => {
    const handleTouch = () => {
      restsFrom.current = Date.now() + GLIDE_TIME_MS;
    };
    return {
      ...cancelPressOnSwipe,
      onTouchStart: handleTouch,
      onTouchMove: handleTouch,
      onTouchEnd: handleTouch,
      onTouchCancel: handleTouch,
    };
  }, []);

  useEffect(() => {
    if (shown === tabs) return;
    const show = () => setShown(tabs);
    let timer: ReturnType<typeof setTimeout>;
    const showAtRest = () => {
      const left = restsFrom.current - Date.now();
      if (left > 0) timer = setTimeout(showAtRest, left);
      else show();
    };
    showAtRest();
    waiting.add(show);
    return () => {
      clearTimeout(timer);
      waiting.delete(show);
    };
  }, [tabs, shown]);

  return isIOS ? { tabs: shown, touches } : { tabs, touches: undefined };
};
