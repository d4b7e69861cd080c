import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqualListShape } from '../../list/list-shape';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL, useFocusFetch } from '../../live/useFocusFetch';
import {
  selectFilterIsTop,
  selectFilterPeriod,
  selectLineCurrentAt,
  selectLineEvents,
  selectTournamentIsLoading,
} from '../selectors';
import { lineProviderActions } from '../slice';
import { HeaderLineTournament } from './HeaderLineTournament';
import { LineTable } from './LineTable';
import { useOpenedTournament } from './useOpenedTournament';

/** The upcoming events of the selected tournament. */
export const LineScreen = () => {
  const dispatch = useAppDispatch();
  const { id: tournamentId, name, sportId } = useOpenedTournament();
  const isTop = useAppSelector(selectFilterIsTop);
  const period = useAppSelector(selectFilterPeriod);
  const events = useAppSelector((state) => selectLineEvents(state, { tournamentId }), isEqualListShape);
  const loading = useAppSelector((state) => selectTournamentIsLoading(state, { tournamentId }));
  const currentAt = useAppSelector((state) => selectLineCurrentAt(state, { tournamentId }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when a filter changes
  const fetchLine = useCallback(() => {
    if (tournamentId) dispatch(lineProviderActions.fetchLine({ tournamentId }));
  }, [dispatch, tournamentId, isTop, period]);
  useFocusFetch(fetchLine, FOCUS_FETCH_LINE_POLLING_INTERVAL);

  return (
    <>
      <HeaderLineTournament name={name} events={events} />
      <LineTable
        sportId={sportId}
        events={events}
        loading={loading}
        currentAt={currentAt}
        refresh={fetchLine}
      />
    </>
  );
};
