import { useEffect, useState } from 'react';

/** Stop waiting after this time, because not every browser reports that a page failed to load. */
const MAX_LOADING_TIME_MS = 10_000;

/** Returns whether the page is still loading, and a function to call once it has loaded. */
export const usePageLoading = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsLoading, MAX_LOADING_TIME_MS, false);
    return () => clearTimeout(timer);
  }, []);
  return [isLoading, () => setIsLoading(false)] as const;
};
