import { useCallback, useEffect, useState } from 'react';

/** The address as the browser will tell it, when the build gave a path of the page's own server. */
export const toAbsoluteAddress = (address: string) => new URL(address, window.location.href).href;

const readQuery = () => window.location.search;

/** From the question mark of the page's own address on, and the way to take it away. */
export const usePageQuery = () => {
  const [query, setQuery] = useState(readQuery);
  useEffect(() => {
    const follow = () => setQuery(readQuery());
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);

  const dropQuery = useCallback(() => {
    const { pathname, hash } = window.location;
    // The entry keeps its state: the way back goes by it.
    history.replaceState(history.state, '', pathname + hash);
    setQuery('');
  }, []);
  return { query, dropQuery };
};
