import type { RootState } from '@/core/store';
import { put, select, takeEvery } from '@/core/store/effects';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { moveWithClock } from './period';
import { selectFilterIsTop, selectFilterPeriod } from './selectors';
import { lineProviderActions as actions } from './slice';

/** The actions that are dispatched when a list of tournaments or events has loaded or failed to load. */
const lineProviderSideEffects = {
  lineTournaments: {
    onSuccess: actions.fetchLineTournamentsSuccess,
    onError: actions.fetchLineTournamentsError,
  },
  lineEvents: { onSuccess: actions.fetchLineSuccess, onError: actions.fetchLineError },
};

/**
 * Returns the filters for requesting upcoming matches and their tournaments. A period such as "the next two hours" is
 * counted from the current time.
 */
const selectFilters = (state: RootState) => ({
  top: selectFilterIsTop(state),
  live: false,
  ...moveWithClock(selectFilterPeriod(state)),
});

function* fetchLineTournamentsSaga({ payload }: ReturnType<typeof actions.fetchLineTournaments>) {
  const filters = yield* select(selectFilters);
  const reqData = { ...filters, sportId: payload.sportId };
  yield put(
    eventsProviderActions.fetchTournaments({ reqData, sideEffects: lineProviderSideEffects.lineTournaments }),
  );
}

function* fetchLineSaga({ payload }: ReturnType<typeof actions.fetchLine>) {
  const filters = yield* select(selectFilters);
  const reqData = { ...filters, tournamentId: payload.tournamentId };
  yield put(eventsProviderActions.fetchEvents({ reqData, sideEffects: lineProviderSideEffects.lineEvents }));
}

export function* lineProviderSaga() {
  yield takeEvery(actions.fetchLineTournaments, fetchLineTournamentsSaga);
  yield takeEvery(actions.fetchLine, fetchLineSaga);
}
