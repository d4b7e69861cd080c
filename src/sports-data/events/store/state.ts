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
import type { AgedOdds, OddsAge } from './odds-age';

export type StreamChannel = EventChannel<EventSourceEvent>;

interface OrderedSideStatistics extends SideStatistics {
  periodScores: PeriodScore[];
  periodStats: { periodNumber: number }[];
}

interface StoredEventStatistics extends EventStatistics {
  homeStatistics: OrderedSideStatistics;
  awayStatistics: OrderedSideStatistics;
}

/** All maps are by event id unless told. */
export interface EventsState {
  events: {
    entries: Record<number, Event>;
    /** Of the odds in `entries`. */
    oddsAges: Record<number, OddsAge>;
    /** The moments at which a stream last told of the event itself, of its score, and that it is suspended. */
    newsMoments: Record<number, { event?: number; statistics?: number; suspended?: number }>;
    /**
     * The events that a stream has told to go on after a pause, until an answer brings the odds that moved in it: the
     * moment, and the markets whose odds the stream has told since.
     */
    resumed: Record<number, { moment: number; toldMarkets: number[] }>;
    /**
     * The version of the odds that the event's outcomes were computed from. Without one they may bear outdated names
     * or lack markets, and are computed anew at the next chance; until then they are still shown.
     */
    lastProbabilitiesVersion: Record<number, EventProbabilities['version']>;
    /**
     * All odds of the events that were asked for by themselves, as the latest answer or message has them. Outcomes that
     * name a player wait here for his name.
     */
    latestOdds: Record<number, AgedOdds>;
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
    oddsAges: {},
    newsMoments: {},
    resumed: {},
    lastProbabilitiesVersion: {},
    latestOdds: {},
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
