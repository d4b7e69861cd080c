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
import { changeOdds } from '../utils/market-updates';
import { type AgedOdds, createAge, isLate, nextMoment } from './odds-age';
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

/** The store would freeze every single odd, unless it finds the whole frozen. */
const withAge = (probabilities: EventProbabilities, moment: number): AgedOdds =>
  Object.freeze({ ...createAge(moment), probabilities });

type ToldOdds = OfEvent & { probabilities: EventProbabilities };

export const outcomeReducers = {
  /** An answer has all odds of the event. The moment is the one at which it was asked for. */
  allOddsTold: (
    { events }: EventsState,
    { payload: { eventId, probabilities, moment } }: PayloadAction<ToldOdds & { moment: number }>,
  ) => {
    const stored = original(events.latestOdds)?.[eventId];
    if (stored && isLate(stored, probabilities, moment)) return;
    events.latestOdds[eventId] = withAge(probabilities, moment);
  },
  /** An answer has the event suspended: its odds, if it has any, and those from before the pause don't count any more. */
  pauseTold: (
    { events: { newsMoments } }: EventsState,
    { payload: { eventId, moment } }: PayloadAction<OfEvent & { moment: number }>,
  ) => {
    const { suspended = 0, ...others } = newsMoments[eventId] ?? {};
    newsMoments[eventId] = { ...others, suspended: Math.max(suspended, moment) };
  },
  /** A message has those that changed. */
  changedOddsTold: (
    { events }: EventsState,
    { payload: { eventId, probabilities } }: PayloadAction<ToldOdds>,
  ) => {
    const stored = original(events.latestOdds)?.[eventId];
    events.latestOdds[eventId] = withAge(changeOdds(stored?.probabilities, probabilities), nextMoment());
  },
  outcomesChanged: (
    { outcomes }: EventsState,
    { payload: { eventId, outcomesDiff } }: PayloadAction<OfEvent & { outcomesDiff: OutcomesDiff }>,
  ) => {
    outcomes[eventId] = applyOutcomesDiff(original(outcomes)?.[eventId], outcomesDiff);
  },
  clearOutcomes: (
    { events, outcomes, eventProbabilitiesByVirtualMarket, virtualCategoriesInfosByEvent }: EventsState,
    { payload }: PayloadAction<OfEvent>,
  ) => {
    delete outcomes[payload.eventId];
    delete events.lastProbabilitiesVersion[payload.eventId];
    delete events.latestOdds[payload.eventId];
    delete eventProbabilitiesByVirtualMarket.entries[payload.eventId];
    delete virtualCategoriesInfosByEvent.entries[payload.eventId];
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
