import { useCallback, useEffect, useState } from 'react';

/** Converts a path on the page's own server to a full address, as browsers report it. */
export const toAbsoluteAddress = (address: string) => new URL(address, window.location.href).href;

const readQuery = () => window.location.search;

/** Returns the query of the page's address, including the question mark, and a function that removes the query. */
export const usePageQuery = () => {
  const [query, setQuery] = useState(readQuery);
  useEffect(() => {
    const follow = () => setQuery(readQuery());
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);

  const dropQuery = useCallback(() => {
    const { pathname, hash } = window.location;
    // Keep `history.state`, because `watchBrowserBack` stores there how far the user can go back.
    history.replaceState(history.state, '', pathname + hash);
    setQuery('');
  }, []);
  return { query, dropQuery };
};
