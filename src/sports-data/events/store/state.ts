import type { EventChannel } from 'redux-saga';
import { type RequestState, requestInitialState } from '@/api/errors';
import type { Event, EventStatistics, PeriodScore, SideStatistics } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import type { Tournament } from '@/api/models/tournaments';
import { initialStatusSSE, type StreamStatus } from '@/api/streams';
import type { EventSourceEvent } from '@/platform/event-source';
import type {
  EventMarketCategory,
  EventOutcomes,
  EventProbabilityByMarket,
  EventProbabilityByVirtualMarket,
  EventVirtualCategory,
} from '../../vocabulary/outcome-types';
import type { EventListState } from './list-state';
import type { OddsAge, OddsRecord, Suspension } from './odds-record';

export type StreamChannel = EventChannel<EventSourceEvent>;

interface OrderedSideStatistics extends SideStatistics {
  periodScores: PeriodScore[];
  periodStats: { periodNumber: number }[];
}

interface StoredEventStatistics extends EventStatistics {
  homeStatistics: OrderedSideStatistics;
  awayStatistics: OrderedSideStatistics;
}

/**
 * The last news of each part of a stored event. A response changes only the parts of which no later message has come.
 * Numbers are those of `nextSequence`.
 */
export interface LastNews {
  /** The last stream message about the event itself, such as its status. */
  event?: number;
  /** The last stream message about the score. */
  statistics?: number;
  suspension?: Suspension;
  /** How new the odds in the event's own record are. */
  listOdds?: OddsAge;
}

/** All maps are by event id unless told. */
export interface EventsState {
  events: {
    entries: Record<number, Event>;
    lastNews: Record<number, LastNews>;
    /** The version of the odds that the event's outcomes were computed from. */
    lastProbabilitiesVersion: Record<number, EventProbabilities['version']>;
    /** All odds of the events that were requested one by one. The records in `entries` have those of the main markets. */
    allOdds: Record<number, OddsRecord>;
    fetchItems: RequestState;
    fetchItem: Record<number, RequestState>;
    fetchScheduledLiveEvents: RequestState;
  };
  outcomes: Record<number, EventOutcomes>;

  // What the computations before the current one keep, by their own keys within each event.
  eventProbabilitiesByMarket: { entries: Record<number, Record<string, EventProbabilityByMarket>> };
  marketCategoriesInfosByEvent: { entries: Record<number, EventMarketCategory[]> };
  eventProbabilitiesByVirtualMarket: {
    entries: Record<number, Record<string, EventProbabilityByVirtualMarket>>;
  };
  virtualCategoriesInfosByEvent: { entries: Record<number, EventVirtualCategory[]> };

  eventsStatistics: { entries: Record<number, StoredEventStatistics>; fetchItem: RequestState };
  /** By tournament id. */
  tournaments: { entries: Record<number, Tournament>; fetchItems: RequestState };
  sse: {
    topEvent: {
      channel: StreamChannel | null;
      status: StreamStatus;
      cursor: string | null;
      /** When it was told. */
      cursorAt?: number;
      /** When the stream last kept the events current, by the device's clock. Of no meaning while it does. */
      currentAt?: number;
    };
    eventsProbabilities: {
      channels: Record<number, StreamChannel>;
      statuses: Record<number, StreamStatus>;
      cursors: Record<number, string>;
    };
  };
  /** By the key that its owner chose. */
  lists: Record<string, EventListState>;
}

export const initialState: EventsState = {
  events: {
    entries: {},
    lastNews: {},
    lastProbabilitiesVersion: {},
    allOdds: {},
    fetchItems: requestInitialState,
    fetchItem: {},
    fetchScheduledLiveEvents: requestInitialState,
  },
  outcomes: {},
  eventProbabilitiesByMarket: { entries: {} },
  marketCategoriesInfosByEvent: { entries: {} },
  eventProbabilitiesByVirtualMarket: { entries: {} },
  virtualCategoriesInfosByEvent: { entries: {} },
  eventsStatistics: { entries: {}, fetchItem: requestInitialState },
  tournaments: { entries: {}, fetchItems: requestInitialState },
  sse: {
    topEvent: { channel: null, status: initialStatusSSE, cursor: null },
    eventsProbabilities: { channels: {}, statuses: {}, cursors: {} },
  },
  lists: {},
};
