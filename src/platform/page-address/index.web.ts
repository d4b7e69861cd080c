import { useCallback, useEffect, useState } from 'react';

/** Adds the address of the page's own server to a path. For example, "/done" becomes "https://example.com/done". */
export const toAbsoluteAddress = (address: string) => new URL(address, window.location.href).href;

/** Returns the path of the page's address, such as "/live/100/1001". */
export const readPath = () => window.location.pathname;

/** Removes the path from the page's address. */
export const dropPath = () => {
  const { search, hash } = window.location;
  // Keep `history.state`, because `watchBrowserBack` stores there how far the user can go back.
  history.replaceState(history.state, '', `/${search}${hash}`);
};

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
