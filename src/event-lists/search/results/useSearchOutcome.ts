import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import {
  selectFetchItemsError,
  selectFetchItemsLoading,
  selectInputSearch,
} from '@/sports-data/search/selectors';

interface Outcome {
  text: string;
  hasFailed: boolean;
}

/**
 * Returns whether the last finished search for the typed text has failed. Returns undefined until the first search for
 * this text has finished.
 */
export const useSearchOutcome = () => {
  const text = useAppSelector(selectInputSearch);
  const isLoading = useAppSelector(selectFetchItemsLoading);
  const hasFailed = !!useAppSelector(selectFetchItemsError);
  const [outcome, setOutcome] = useState<Outcome>();

  if (!isLoading && (outcome?.text !== text || outcome.hasFailed !== hasFailed)) {
    setOutcome({ text, hasFailed });
  }
  return outcome?.text === text ? outcome : undefined;
};
