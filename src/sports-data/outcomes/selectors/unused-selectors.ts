import type { RootState } from '@/core/store';
import { selectMarketGroups } from '../../reference/selectors';
import { selectMarketCategoriesInfosByEventExists } from './event-outcomes';
import { makeMarketOutcomesSelector } from './outcomes';
import { makeSelectEventProbabilityByMarketFiltered } from './unused-older-records';

// The next four selectors return data by event id. The first two return outcomes, the other two the sections of the
// event page ("categories").
const selecteventProbabilitiesByMarket = (state: RootState) =>
  state.eventsProvider.eventProbabilitiesByMarket.entries;
const selectEventProbabilitiesByVirtualMarketEntries = (state: RootState) =>
  state.eventsProvider.eventProbabilitiesByVirtualMarket.entries;
const selectmarketCategoriesInfosByEvent = (state: RootState) =>
  state.eventsProvider.marketCategoriesInfosByEvent.entries;
const selectVirtualCategoriesInfosByEventEntries = (state: RootState) =>
  state.eventsProvider.virtualCategoriesInfosByEvent.entries;

const selectEventProbabilitiesByVirtualMarketByEvent = (state: RootState, eventId: number) =>
  selectEventProbabilitiesByVirtualMarketEntries(state)[eventId];

const selectEventProbabilityByMarketFiltered = makeSelectEventProbabilityByMarketFiltered();
const selectEventProbabilityByMarket = (
  state: RootState,
  eventId: number,
  marketId: number,
  categoryMarketInfoId: number,
) => selectEventProbabilityByMarketFiltered(state, eventId, marketId, categoryMarketInfoId);
const selectMarketOutcomes = makeMarketOutcomesSelector();

const selectMarketGroupForGroupCategoriesMapFilter = (
  state: RootState,
  _eventId: number,
  marketGroupId?: number,
) => (marketGroupId ? selectMarketGroups(state).find(({ id }) => id === marketGroupId) : null);

/** @kept Not used by this app, but by other apps that share this code and import the selector by these names. */
export {
  selectMarketGroupsByEventV4 as selectMarketGroupsByEvent,
  selectMarketGroupsByEventV4 as selectMarketGroupsByEventV3,
} from './outcomes';
/**
 * @kept Not used by this app, but by other apps that share this code and store the outcomes of events in an older
 * format (the flag `NEW_OUTCOMES_STRUCT_ENABLED` is off).
 */
export {
  selectEventProbabilitiesByVirtualMarketByEvent,
  selectEventProbabilitiesByVirtualMarketEntries,
  selectEventProbabilityByMarket,
  selectEventProbabilityByMarketFiltered,
  selecteventProbabilitiesByMarket,
  selectMarketCategoriesInfosByEventExists,
  selectMarketGroupForGroupCategoriesMapFilter,
  selectMarketOutcomes,
  selectmarketCategoriesInfosByEvent,
  selectVirtualCategoriesInfosByEventEntries,
};
