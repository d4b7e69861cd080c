import { useMemo } from 'react';
import { useAppSelector } from '@/core/store';
import { regExpSearchString, searchRegExpReplaceFunc } from '../outcomes/selectors/search-marks';
import { selectInputEventsSearch } from './selectors';

/**
 * @kept Not used by this app, but by other apps that share this code and highlight search results. Returns a function
 * that marks the search text in the name of an outcome.
 */
export const useSearchReplace = ({ eventId }: { eventId: number }) => {
  const valueSearch = useAppSelector((state) => selectInputEventsSearch(state, eventId)) ?? '';
  return useMemo(() => {
    const regExp = regExpSearchString(valueSearch);
    const mark = searchRegExpReplaceFunc(regExp);
    const searchRegExpReplace = (name?: string) => (valueSearch && name ? mark(name) : name);
    return { valueSearch, regExp, searchRegExpReplace };
  }, [valueSearch]);
};
