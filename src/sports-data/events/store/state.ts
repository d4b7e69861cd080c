import type { EventChannel } from 'redux-saga';
import { type RequestState, requestInitialState } from '@/api/errors';
import type { Event, EventStatistics, PeriodScore, SideStatistics } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import type { Tournament } from '@/api/models/tournaments';
import { EEventMessageSSEType, initialStatusSSE, type StreamStatus } from '@/api/streams';
import type { EventSourceEvent } from '@/platform/event-source';
import type {
  EventMarketCategory,
  EventOutcomes,
  EventProbabilityByMarket,
  EventProbabilityByVirtualMarket,
  EventVirtualCategory,
} from '../../vocabulary/outcome-types';
import type { OddsAge, OddsRecord } from './odds-record';
import type { EventListState } from './unused-list-state';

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
 * Tells when live updates from the server last changed the status, the score and the odds of an event. Responses to
 * earlier requests don't overwrite these changes.
 */
export interface LastUpdates {
  /**
   * The sequence number of the last live update with details of the event, such as its status. The server sends scores
   * and odds in other updates.
   */
  event?: number;
  /**
   * When a live update last reported the event as suspended, by the device's clock. Undefined if the event isn't
   * suspended.
   */
  suspendedAt?: number;
  /** The sequence number of the last live update of the score. */
  statistics?: number;
  /** The sequence number of the last response or live update that reported the event as suspended. */
  suspension?: number;
  /** The age of the event's odds in event lists. Used to ignore responses and live updates with older odds. */
  listOdds?: OddsAge;
}

/** The keys of all maps are event ids, unless a comment says otherwise. */
export interface EventsState {
  events: {
    entries: Record<number, Event>;
    lastUpdates: Record<number, LastUpdates>;
    /**
     * The version number that the server has sent with the odds of each event. Other apps that share this code use it
     * to notice changed odds.
     */
    lastProbabilitiesVersion: Record<number, EventProbabilities['version']>;
    /**
     * The odds of all markets, for events that were requested individually. The events in `entries` may only have the
     * odds of their main markets.
     */
    allOdds: Record<number, OddsRecord>;
    fetchItems: RequestState;
    fetchItem: Record<number, RequestState>;
    fetchScheduledLiveEvents: RequestState;
  };
  outcomes: Record<number, EventOutcomes>;

  // The next four fields are only used if the feature flag `NEW_OUTCOMES_STRUCT_ENABLED` is off.
  eventProbabilitiesByMarket: { entries: Record<number, Record<string, EventProbabilityByMarket>> };
  marketCategoriesInfosByEvent: { entries: Record<number, EventMarketCategory[]> };
  eventProbabilitiesByVirtualMarket: {
    entries: Record<number, Record<string, EventProbabilityByVirtualMarket>>;
  };
  virtualCategoriesInfosByEvent: { entries: Record<number, EventVirtualCategory[]> };

  eventsStatistics: { entries: Record<number, StoredEventStatistics>; fetchItem: RequestState };
  /** The keys of `entries` are tournament ids, not event ids. */
  tournaments: { entries: Record<number, Tournament>; fetchItems: RequestState };
  sse: {
    topEvent: {
      channel: StreamChannel | null;
      status: StreamStatus;
      cursor: string | null;
      /** The device's time when the app received `cursor`, the id of the latest change of odds or scores. */
      cursorAt?: number;
      /**
       * When the live updates of important ("top") events last stopped, by the device's clock. Ignore this value while
       * the connection for these updates is open.
       */
      currentAt?: number;
    };
    eventsProbabilities: {
      channels: Record<number, StreamChannel>;
      statuses: Record<number, StreamStatus>;
      cursors: Record<number, string>;
    };
  };
  /** Event lists that are loaded page by page. The screen that shows a list chooses its key. */
  lists: Record<string, EventListState>;
}

export const initialState: EventsState = {
  events: {
    entries: {},
    lastUpdates: {},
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

const { OPEN, MESSAGE } = EEventMessageSSEType;
/**
 * The states of a working connection for live updates. `OPEN` means that no update has arrived yet, `MESSAGE` that at
 * least one has.
 */
export const OPEN_STREAM_STATES: readonly EEventMessageSSEType[] = [OPEN, MESSAGE];
