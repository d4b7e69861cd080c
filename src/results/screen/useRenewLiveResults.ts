import { useCallback } from 'react';
import { globalConfig } from '@/core/config';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { CompletionStatus } from '@/core/wire';
import { useFocusFetch } from '@/event-lists/live/useFocusFetch';
import { selectGroupedEventResults } from '../day-in-pages/selectors';
import { actions } from '../day-in-pages/slice';
import { selectResultsBySportIdAndByTournamentId } from '../filters/selectors';
import { resultsProviderActions } from '../whole-day/slice';

const INTERVAL_MS = 5000;

/** Keeps the visible live results up to date. Requests only these, because the response for a whole day is large. */
export const useRenewLiveResults = () => {
  const dispatch = useAppDispatch();
  const isInPages = globalConfig.FEATURE_FLAGS.NEW_RESULTS_ENDPOINT;
  const selectGroups = isInPages ? selectGroupedEventResults : selectResultsBySportIdAndByTournamentId;
  // Join the ids of the live matches in one text. A new array would start another request after each response, even if
  // it contained the same ids.
  const idsText = useAppSelector((state: RootState) =>
    selectGroups(state)
      .flatMap(({ events, filteredEvents = events }) => filteredEvents)
      .flatMap(({ id, completionStatus }) => (completionStatus === CompletionStatus.Live ? id : []))
      .join(),
  );
  const renew = useCallback(() => {
    const ids = idsText.split(',').map(Number);
    if (idsText) dispatch((isInPages ? actions : resultsProviderActions).renewResults({ ids }));
  }, [idsText, isInPages, dispatch]);
  useFocusFetch(renew, INTERVAL_MS);
};
