import { original, type PayloadAction } from '@reduxjs/toolkit';
import type { EventProbabilities } from '@/api/models/odds';
import { applyOutcomesDiff } from '../../outcomes/diff';
import type {
  EventMarketCategory,
  EventProbabilityByMarket,
  EventProbabilityByVirtualMarket,
  EventVirtualCategory,
  OutcomesDiff,
} from '../../vocabulary/outcome-types';
import type { EventsState } from './state';

interface OfEvent {
  eventId: number;
}

interface ChangedMarkets<Market> extends OfEvent {
  changedMarkets: Record<string, Market>;
  deletedMarkets: string[];
}

const changeMarkets = <Market>(
  entries: Record<number, Record<string, Market>>,
  { eventId, changedMarkets, deletedMarkets }: ChangedMarkets<Market>,
) => {
  const markets = { ...entries[eventId], ...changedMarkets };
  for (const key of deletedMarkets) delete markets[key];
  entries[eventId] = markets;
};

export const outcomeReducers = {
  outcomesChanged: (
    { outcomes }: EventsState,
    { payload: { eventId, outcomesDiff } }: PayloadAction<OfEvent & { outcomesDiff: OutcomesDiff }>,
  ) => {
    outcomes[eventId] = applyOutcomesDiff(original(outcomes)?.[eventId], outcomesDiff);
  },
  clearOutcomes: ({ events, outcomes }: EventsState, { payload }: PayloadAction<OfEvent>) => {
    delete outcomes[payload.eventId];
    delete events.lastProbabilitiesVersion[payload.eventId];
  },
  updateProbabilitiesVersion: (
    { events }: EventsState,
    { payload }: PayloadAction<OfEvent & Pick<EventProbabilities, 'version'>>,
  ) => {
    events.lastProbabilitiesVersion[payload.eventId] = payload.version;
  },

  computeEventProbabilitiesByMarketV2: (
    { eventProbabilitiesByMarket, marketCategoriesInfosByEvent }: EventsState,
    {
      payload,
    }: PayloadAction<
      ChangedMarkets<EventProbabilityByMarket> & { changedMarketCategoriesInfos?: EventMarketCategory[] }
    >,
  ) => {
    changeMarkets(eventProbabilitiesByMarket.entries, payload);
    const { eventId, changedMarketCategoriesInfos } = payload;
    if (changedMarketCategoriesInfos)
      marketCategoriesInfosByEvent.entries[eventId] = changedMarketCategoriesInfos;
  },
  computeEventProbabilitiesByMarketV3: (
    { eventProbabilitiesByVirtualMarket, virtualCategoriesInfosByEvent }: EventsState,
    {
      payload,
    }: PayloadAction<
      ChangedMarkets<EventProbabilityByVirtualMarket> & { changedCategoriesInfos?: EventVirtualCategory[] }
    >,
  ) => {
    changeMarkets(eventProbabilitiesByVirtualMarket.entries, payload);
    const { eventId, changedCategoriesInfos } = payload;
    if (changedCategoriesInfos) virtualCategoriesInfosByEvent.entries[eventId] = changedCategoriesInfos;
  },
  clearEventProbabilitiesByMarket: (
    { eventProbabilitiesByMarket, marketCategoriesInfosByEvent }: EventsState,
    { payload }: PayloadAction<OfEvent>,
  ) => {
    delete eventProbabilitiesByMarket.entries[payload.eventId];
    delete marketCategoriesInfosByEvent.entries[payload.eventId];
  },
};
