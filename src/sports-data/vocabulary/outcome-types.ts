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

/**
 * An outcome together with the name that users see, such as "Over (2.5)". `outcomeTypeData.name` contains this name,
 * not the general name of the outcome type.
 */
export interface EventProbabilityOutcome extends EventProbability {
  outcomeTypeData: OutcomeType;
}

/** The status of a market that accepts bets. Other markets have no status. */
export const OutcomesMarketTradingStatus = { Trading: 'Trading' } as const;
export type OutcomesMarketTradingStatus =
  (typeof OutcomesMarketTradingStatus)[keyof typeof OutcomesMarketTradingStatus];

/**
 * The outcomes that the page of an event shows under one title, such as "Total goals, first half". The server calls
 * this a virtual market.
 */
export interface OutcomesMarket {
  vMarketId: number;
  vCategoryId: number;
  /** Each key consists of the id of the outcome type and the parameters, for example "100:PARAMETER_VALUE:2.5". */
  outcomesByKey: Record<string, EventProbabilityOutcome>;
  /**
   * The keys (from `getOutcomeKey`) of this market's outcomes, in the order in which the page of the event shows them.
   */
  outcomesOrder: string[];
  tradingStatus?: OutcomesMarketTradingStatus;
}

export interface OutcomesCategory {
  vCategoryId: number;
  vMarketIds: number[];
}

/** All outcomes on the page of an event. */
export interface EventOutcomes {
  /** The titled sections on the page of the event, such as "Team totals", in the order in which the page shows them. */
  categories: OutcomesCategory[];
  /**
   * The event's markets by `vMarketId`. The page of the event only shows those that are listed in `categories`. For
   * example, markets without outcomes aren't listed there.
   */
  markets: Record<number, OutcomesMarket>;
  origin?: OutcomesOrigin;
}

export interface OutcomesMarketChange {
  /** The market's outcomes that are new, or whose odd or status has changed. The keys come from `getOutcomeKey`. */
  changedOutcomes: Record<string, EventProbabilityOutcome>;
  statusChanged: boolean;
  /**
   * "Trading" if the market has started to accept bets. If `statusChanged` is true and this field is undefined, the
   * market has stopped accepting bets.
   */
  changedTradingStatus?: OutcomesMarketTradingStatus;
  /**
   * The keys (from `getOutcomeKey`) of all outcomes of the market, in the order in which the page of the event shows
   * them. Undefined if no outcome was added or deleted.
   */
  changedOrder?: string[];
  deletedOutcomesKeys?: Set<string>;
}

/**
 * The data from which the app built the outcomes on the page of an event, such as odds and names. When new data
 * arrives, the app compares it with this data, and changes only the outcomes that differ.
 */
export interface OutcomesOrigin {
  /**
   * The event's odds as the server last sent them. The app compares them with the next odds from the server, and
   * updates only those that have changed. Undefined if the server sent an outcome twice: the app then updates all
   * outcomes.
   */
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
  /**
   * The new list of the titled sections on the page of the event ("categories"). Undefined if the sections stay the
   * same.
   */
  changedCategories?: OutcomesCategory[];
  origin?: OutcomesOrigin;
}

/**
 * A titled section on the page of an event, with the ids of the markets that it shows. The server calls these sections
 * virtual categories.
 */
export interface VirtualCategoryInfo extends Pick<VirtualCategory, 'id' | 'name'> {
  sportIds: Set<number>;
  orderedVirtualMarketIds: number[];
}

/**
 * Whether the titles and outcome names of a market contain placeholders, as in "{$competitor1} to score". The app
 * checks this only once for each market, because it needs the names often.
 */
export interface NameTemplateFlags {
  shouldCustomizeGroupName: boolean;
  shouldCustomizeOutcomeName: boolean;
}

export interface VirtualMarketInfo extends VirtualMarket, NameTemplateFlags {
  /** The id of the section on the page of an event that shows this market. */
  vCategoryId: number;
}

export interface EventSides {
  homeCompetitors: Competitor[];
  awayCompetitors: Competitor[];
}

export type PlayersMap = Record<string, Player>;
export type MarketsMap = Record<number, MarketDefinition>;
/** Parts of markets ("virtual markets"), such as the totals of the first half, by id. */
export type VirtualMarketsInfo = Record<number, VirtualMarketInfo>;
/** The groups of markets ("virtual categories") on the page of an event, such as "Goals", by id. */
export type VirtualCategoriesInfo = Record<number, VirtualCategoryInfo>;

// The types below are only used if the feature flag `NEW_OUTCOMES_STRUCT_ENABLED` is off.

/**
 * The outcomes of a market in one titled section on the page of an event. Another section may contain other outcomes of
 * the same market.
 */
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

/** The outcomes of a part of a market ("virtual market"), such as the totals of the first half. */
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

/**
 * Describes how a titled section on the page of an event ("category") shows a market, for example under which title.
 */
export interface CategoryMarketPlace {
  categoryMarketInfo: CategoryMarketInfo;
  marketCategory: { id: number; sportIds: number[] };
}

/** A market, such as "Total goals, first half", and the titled section of the event page that contains this market. */
export interface VirtualMarketPlace {
  market: VirtualMarket & NameTemplateFlags;
  category: VirtualCategory;
}
