import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqualListShape } from '@/sports-data/redraw-rules/list-shape';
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
import { getFetchLiveReqData } from '../live/request';
import { selectLiveCurrentAt, selectLiveEvents, selectLiveEventsIsLoading } from '../live/selectors';
import { liveContainerActions } from '../live/slice';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL, useFocusFetch } from '../live/useFocusFetch';

/** A tournament's events, coming and live. Live ones can be asked for by sport only. */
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
  // The older of the two counts: nothing tells which odds are whose.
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

/** The events of a tournament that was found by searching. */
export const SearchTournamentScreen = () => {
  const dispatch = useAppDispatch();
  const { id: tournamentId, name, sportId } = useOpenedTournament();
  const isTop = useAppSelector(selectFilterIsTop);
  const period = useAppSelector(selectFilterPeriod);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the line's workflow asks with the period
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
