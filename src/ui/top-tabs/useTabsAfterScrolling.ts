import { useEffect, useMemo, useRef, useState } from 'react';
import { isIOS } from '@/core/config';
import type { ITabsModel } from './tab-model';

/** A list may still be scrolling for this long after the last touch. */
const GLIDE_TIME_MS = 3000;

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
 * the returned `touches` to the view of each page, so that this function notices the scrolling.
 */
export const useTabsAfterScrolling = (tabs: readonly ITabsModel[]) => {
  const [shown, setShown] = useState(tabs);
  const restsFrom = useRef(0);
  const touches = useMemo(() => {
    const handleTouch = () => {
      restsFrom.current = Date.now() + GLIDE_TIME_MS;
    };
    return {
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
