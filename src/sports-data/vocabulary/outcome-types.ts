import type { Competitor } from '@/api/models/events';
import type {
  CategoryMarketInfo,
  MarketDefinition,
  OutcomeType,
  VirtualCategory,
  VirtualMarket,
} from '@/api/models/markets';
import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import type { Player } from '@/api/models/reference';

/** An outcome as it is shown: the server's record, and its type with `name` replaced by the outcome's own. */
export interface EventProbabilityOutcome extends EventProbability {
  outcomeTypeData: OutcomeType;
}

/** Whether bets are taken on a market. The one that takes none has no status at all. */
export const OutcomesMarketTradingStatus = { Trading: 'Trading' } as const;
export type OutcomesMarketTradingStatus =
  (typeof OutcomesMarketTradingStatus)[keyof typeof OutcomesMarketTradingStatus];

/** One virtual market of an event. */
export interface OutcomesMarket {
  vMarketId: number;
  vCategoryId: number;
  /** By `getOutcomeKey`. */
  outcomesByKey: Record<string, EventProbabilityOutcome>;
  /** The keys of `outcomesByKey`, all of them and no others, in the order in which they are shown. */
  outcomesOrder: string[];
  tradingStatus?: OutcomesMarketTradingStatus;
}

export interface OutcomesCategory {
  vCategoryId: number;
  vMarketIds: number[];
}

/** All that an event's page shows and bets on. It changes through `applyOutcomesDiff` alone. */
export interface EventOutcomes {
  /** In the order in which they are shown. */
  categories: OutcomesCategory[];
  /** By virtual market id. One that no category lists isn't shown. */
  markets: Record<number, OutcomesMarket>;
  origin?: OutcomesOrigin;
}

export interface OutcomesMarketChange {
  /** Outcomes to store under their keys: added ones, and those with another odd or status. */
  changedOutcomes: Record<string, EventProbabilityOutcome>;
  statusChanged: boolean;
  /** The new status where `statusChanged` is true; absent then means that no bets are taken. */
  changedTradingStatus?: OutcomesMarketTradingStatus;
  /** The whole new order, where outcomes came or went. */
  changedOrder?: string[];
  deletedOutcomesKeys?: Set<string>;
}

/** The data that outcomes were computed from. The next computation compares it with the new data. */
export interface OutcomesOrigin {
  /** Missing if the server sent an outcome twice. Then the next computation compares all outcomes. */
  eventMarkets?: EventProbabilityMarket[];
  sportId: number;
  eventCompetitors: EventSides;
  marketsMap: MarketsMap;
  playersMap: PlayersMap;
  vCategoriesInfo: VirtualCategoriesInfo;
  vCategoriesSortedIds: number[];
  vMarketsInfo: VirtualMarketsInfo;
}

export interface OutcomesDiff {
  newMarkets: Record<number, OutcomesMarket>;
  changedMarkets: Record<number, OutcomesMarketChange>;
  deletedMarketsIds: Set<number>;
  /** The whole new list, where it differs. */
  changedCategories?: OutcomesCategory[];
  origin?: OutcomesOrigin;
}

/** A virtual category, with its markets by id alone. */
export interface VirtualCategoryInfo extends Pick<VirtualCategory, 'id' | 'name'> {
  sportIds: Set<number>;
  orderedVirtualMarketIds: number[];
}

/** What `shouldCustomizeName` found in a market's texts, once for all the times they are shown. */
export interface NameTemplateFlags {
  shouldCustomizeGroupName: boolean;
  shouldCustomizeOutcomeName: boolean;
}

export interface VirtualMarketInfo extends VirtualMarket, NameTemplateFlags {
  /** The category that lists it. */
  vCategoryId: number;
}

export interface EventSides {
  homeCompetitors: Competitor[];
  awayCompetitors: Competitor[];
}

/** By player id. */
export type PlayersMap = Record<string, Player>;
/** By market id. */
export type MarketsMap = Record<number, MarketDefinition>;
/** By virtual market id. */
export type VirtualMarketsInfo = Record<number, VirtualMarketInfo>;
/** By virtual category id. */
export type VirtualCategoriesInfo = Record<number, VirtualCategoryInfo>;

// The records of the older computations, which feature flags choose.

/** A market of a market category, under `getEventProbabilityByMarketKey`. */
export interface EventProbabilityByMarket {
  eventId: number;
  marketCategoryId: number;
  marketId: number;
  categoryMarketInfoId: number;
  probabilities: EventProbabilityOutcome[];
}

export interface EventMarketCategory {
  marketCategoryId: number;
  marketCategoryName: string;
  categoryMarketInfos: (CategoryMarketInfo & {
    title: string;
    tradingStatus?: OutcomesMarketTradingStatus;
  })[];
}

/** A market of a virtual category, under the same kind of key. */
export interface EventProbabilityByVirtualMarket {
  eventId: number;
  virtualCategoryId: number;
  marketId: number;
  virtualMarketId: number;
  probabilities: EventProbabilityOutcome[];
}

export interface EventVirtualCategory {
  categoryId: number;
  categoryName: string;
  virtualMarkets: (VirtualMarket & NameTemplateFlags & { tradingStatus?: OutcomesMarketTradingStatus })[];
}

/** A place where a market category shows a market. */
export interface CategoryMarketPlace {
  categoryMarketInfo: CategoryMarketInfo;
  marketCategory: { id: number; sportIds: number[] };
}

/** A place where a virtual category shows a part of a market. */
export interface VirtualMarketPlace {
  market: VirtualMarket & NameTemplateFlags;
  category: VirtualCategory;
}
