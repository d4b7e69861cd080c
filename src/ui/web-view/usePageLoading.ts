import { useEffect, useState } from 'react';

/**
 * If a web page hasn't loaded after this time, hide its loading animation. Not every browser reports that a page failed
 * to load. In browsers, src/platform/web-view/ requests a missing page again after 10 seconds. Keep the animation a moment
 * longer, because the second request often succeeds at once.
 */
const MAX_LOADING_TIME_MS = 12_000;

/** Returns whether a web page inside the app is still loading, and a function to call once the page has loaded. */
export const usePageLoading = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsLoading, MAX_LOADING_TIME_MS, false);
    return () => clearTimeout(timer);
  }, []);
  return [isLoading, () => setIsLoading(false)] as const;
};
