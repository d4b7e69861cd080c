import { useEffect, useState } from 'react';

/** Not every browser tells that a page will never come. */
const LONGEST_LOADING = 10_000;

/** Whether something still covers the page, and what ends that as soon as the page has loaded. */
export const usePageLoading = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsLoading, LONGEST_LOADING, false);
    return () => clearTimeout(timer);
  }, []);
  return [isLoading, () => setIsLoading(false)] as const;
};
