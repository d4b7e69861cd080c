import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { HeaderLineTournament } from '../line/events/HeaderLineTournament';
import { LineTable } from '../line/events/LineTable';
import { useOpenedTournament } from '../line/events/useOpenedTournament';
import {
  selectFilterIsTop,
  selectFilterPeriod,
  selectLineCurrentAt,
  selectLineEvents,
  selectTournamentIsLoading,
} from '../line/selectors';
import { lineProviderActions } from '../line/slice';
import { isEqualListShape } from '../list/list-shape';
import { selectLiveCurrentAt, selectLiveEvents, selectLiveEventsIsLoading } from '../live/selectors';
import { getFetchLiveReqData, liveContainerActions } from '../live/slice';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL, useFocusFetch } from '../live/useFocusFetch';

/**
 * Returns the upcoming and live events of a tournament. The server only lists live events by sport, so this function
 * selects those of the tournament.
 */
const useTournamentEvents = (tournamentId: number, sportId = 0) => {
  const lineEvents = useAppSelector((state) => selectLineEvents(state, { tournamentId }), isEqualListShape);
  const liveEvents = useAppSelector(
    (state) =>
      selectLiveEvents(state, { sportId }).filter(({ tournament }) => tournament.id === tournamentId),
    isEqualListShape,
  );
  const loading = useAppSelector(
    (state) =>
      selectTournamentIsLoading(state, { tournamentId }) ||
      (sportId !== 0 && selectLiveEventsIsLoading(state, { sportId })),
  );
  // Upcoming and live events are loaded by separate requests, but the screen has only one notice for outdated odds. Use
  // the time of the older request.
  const currentAt = useAppSelector((state) => {
    const line = selectLineCurrentAt(state, { tournamentId });
    const live = selectLiveCurrentAt(state, { sportId });
    return line && live ? Math.min(line, live) : (line ?? live);
  });
  return { events: [...lineEvents, ...liveEvents], loading, currentAt };
};

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    HomeLineEventsList: { isSearch: true };
  }
}

/** The events of a tournament that the user has found by search. */
export const SearchTournamentScreen = () => {
  const dispatch = useAppDispatch();
  const { id: tournamentId, name, sportId } = useOpenedTournament();
  const isTop = useAppSelector(selectFilterIsTop);
  const period = useAppSelector(selectFilterPeriod);

  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when a filter changes
  const fetchEvents = useCallback(() => {
    if (tournamentId) dispatch(lineProviderActions.fetchLine({ tournamentId }));
    if (sportId) dispatch(liveContainerActions.fetchLive(getFetchLiveReqData({ sportId, top: isTop })));
  }, [dispatch, tournamentId, sportId, isTop, period]);
  useFocusFetch(fetchEvents, FOCUS_FETCH_LINE_POLLING_INTERVAL);
  const shown = useTournamentEvents(tournamentId, sportId);

  return (
    <>
      <HeaderLineTournament name={name} events={shown.events} />
      <LineTable sportId={sportId} {...shown} refresh={fetchEvents} />
    </>
  );
};
