import { useEffect, useMemo, useRef, useState } from 'react';
import { isIOS } from '@/core/config';
import type { ITabsModel } from './tab-model';

/** Milliseconds after the last touch in which a list may still glide. */
const GLIDE = 3000;

const waiting = new Set<() => void>();

/** Before a press in the bar: the page that it leads to has to be there. */
export const showAllPages = () => {
  for (const show of waiting) show();
};

/**
 * An iPhone's pager builds all its pages anew when one comes or goes, and stops whatever scrolls: it hears of that once
 * nothing does. The touches are for the view of each page.
 */
export const useRestedTabs = (tabs: readonly ITabsModel[]) => {
  const [shown, setShown] = useState(tabs);
  const restsFrom = useRef(0);
  const touches = useMemo(() => {
    const noteTouch = () => {
      restsFrom.current = Date.now() + GLIDE;
    };
    return {
      onTouchStart: noteTouch,
      onTouchMove: noteTouch,
      onTouchEnd: noteTouch,
      onTouchCancel: noteTouch,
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
