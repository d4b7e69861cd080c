import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getTournaments } from '@/sports-data/events/selectors';
import { selectEventsIds, selectLineTournaments, selectSlice, selectTournamentsIds } from './selectors';
import { initialState } from './slice';

const getLineTournamentsIdsBySport = (...sport: Parameters<typeof selectTournamentsIds>): number[] =>
  selectTournamentsIds(...sport) ?? EMPTY_ARRAY;
const getLineEventsIdsByTournament = (...tournament: Parameters<typeof selectEventsIds>): number[] =>
  selectEventsIds(...tournament) ?? EMPTY_ARRAY;

const selectLineTournamentsLength = (...sport: Parameters<typeof selectLineTournaments>) =>
  selectLineTournaments(...sport).length;

/** True until the first tournament of any sport has loaded. */
const selectLineTournamentsIsEmpty = (state: RootState) => Object.keys(getTournaments(state)).length === 0;

const selectLineTournamentsFilters = (state: RootState) => selectSlice(state).filters;
const selectFilterSportId = (state: RootState) => selectLineTournamentsFilters(state).sportId;
const selectLayoutIsLoading = (state: RootState) => selectSlice(state).layouts.isLoading;
const selectLineTournamentsFetchItems = (state: RootState) => selectSlice(state).fetchItems;
const selectLineFetchItems = (state: RootState) => selectSlice(state).fetchEventsItems;

/**
 * @kept Not used by this app, but by other apps that share this code and hide the tab of upcoming events if it is
 * empty.
 */
export { getIsEventListEmpty as selectLineIsEmpty } from '@/sports-data/unused-event-pages/selectors';
/**
 * @kept Not used by this app, but by other apps that share this code and have their own lists of upcoming tournaments
 * and events.
 */
export {
  getLineEventsIdsByTournament,
  getLineTournamentsIdsBySport,
  selectFilterSportId,
  selectLayoutIsLoading,
  selectLineFetchItems,
  selectLineTournamentsFetchItems,
  selectLineTournamentsFilters,
  selectLineTournamentsIsEmpty,
  selectLineTournamentsLength,
  selectTournamentsIds as getLineTournamentsIdsBySportOther,
};

/**
 * @kept Not used by this app, but by other apps that share this code. Despite its name, this isn't about live matches:
 * it returns true if the user has filtered the list of matches that haven't started.
 */
export const selectIsLiveTournamentsFilterUsed = (state: RootState) =>
  !isEqual(selectSlice(state).filters, initialState.filters);
