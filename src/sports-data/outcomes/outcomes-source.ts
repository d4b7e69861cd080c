import type { EventProbabilityMarket } from '@/api/models/odds';
import type { EventStatus } from '@/core/wire';
import type {
  EventOutcomes,
  EventSides,
  MarketsMap,
  PlayersMap,
  VirtualCategoriesInfo,
  VirtualMarketsInfo,
} from '../vocabulary/outcome-types';

/** What outcomes are named by. */
export interface NamingSource {
  marketsMap: MarketsMap;
  playersMap: PlayersMap;
  eventCompetitors: EventSides;
  clientType: string;
}

export interface OutcomesSource extends NamingSource {
  /**
   * The event's outcomes as the store has them now. Outcomes keep their names: to name all anew, as in another
   * language, compute from EMPTY_OUTCOMES and apply the diff to the stored ones.
   */
  prevOutcomes: EventOutcomes;
  eventMarkets: EventProbabilityMarket[];
  eventStatus: EventStatus;
  sportId: number;
  vCategoriesInfo: VirtualCategoriesInfo;
  vCategoriesSortedIds: number[];
  vMarketsInfo: VirtualMarketsInfo;
  /** Players were loaded or renamed: the outcomes that name one are named again. */
  forcePlayersUpdate?: boolean;
}
