import { original, type PayloadAction } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import { EventStatus } from '@/core/wire';
import { applyOutcomesDiff } from '../../outcomes/diff';
import type {
  EventMarketCategory,
  EventProbabilityByMarket,
  EventProbabilityByVirtualMarket,
  EventVirtualCategory,
  OutcomesDiff,
  VirtualMarketsInfo,
} from '../../vocabulary/outcome-types';
import { mergeChangedOdds } from '../utils/market-updates';
import { acceptMessage, acceptResponse } from './odds-record';
import type { EventsState } from './state';
import { changeAllOdds, recordSuspension } from './store-event';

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
  /** Stores the odds of a single event. The response contains all its markets. */
  allOddsLoaded: (
    state: EventsState,
    { payload: { event, sequence } }: PayloadAction<{ event: Event; sequence: number }>,
  ) => {
    const { id, status, probabilities } = event;
    recordSuspension(state, event, sequence);
    changeAllOdds(state, id, (stored) =>
      // If a response for a suspended event contains no odds, keep the stored ones. The page hides them behind a
      // message until new odds arrive.
      acceptResponse(
        stored,
        status === EventStatus.Suspended ? (probabilities ?? stored.odds) : probabilities,
        sequence,
      ),
    );
  },
  /** Stores changed odds that the server has sent through the stream for a single event. */
  oddsChanged: (
    state: EventsState,
    {
      payload: { eventId, probabilities, vMarketsInfo },
    }: PayloadAction<OfEvent & { probabilities: EventProbabilities; vMarketsInfo: VirtualMarketsInfo }>,
  ) =>
    changeAllOdds(state, eventId, (stored) =>
      acceptMessage(stored, probabilities, (odds) => mergeChangedOdds({ ...odds, vMarketsInfo })),
    ),
  outcomesChanged: (
    { events, outcomes }: EventsState,
    { payload: { eventId, outcomesDiff } }: PayloadAction<OfEvent & { outcomesDiff: OutcomesDiff }>,
  ) => {
    outcomes[eventId] = applyOutcomesDiff(original(outcomes)?.[eventId], outcomesDiff);
    const version = events.allOdds[eventId]?.odds?.version;
    if (version !== undefined) events.lastProbabilitiesVersion[eventId] = version;
  },
  clearOutcomes: (
    { events, outcomes, eventProbabilitiesByVirtualMarket, virtualCategoriesInfosByEvent }: EventsState,
    { payload }: PayloadAction<OfEvent>,
  ) => {
    delete outcomes[payload.eventId];
    delete events.allOdds[payload.eventId];
    delete events.lastProbabilitiesVersion[payload.eventId];
    delete eventProbabilitiesByVirtualMarket.entries[payload.eventId];
    delete virtualCategoriesInfosByEvent.entries[payload.eventId];
  },
  /**
   * @kept Not used by this app, but by other apps that share this code. Stores the version number that the server has
   * sent with an event's odds.
   */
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
