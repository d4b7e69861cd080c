import type { ItemList } from '@/api/models/lists';
import type {
  HotProbabilitiesGroup,
  MarketCategory,
  MarketDefinition,
  MarketGroupDefinition,
  OutcomeCategory,
  OutcomeType,
  VirtualCategory,
} from '@/api/models/markets';
import type { Currency, EntityTag, MatchPhase, Sport, SystemCurrency } from '@/api/models/reference';
import type {
  CategoryMarketPlace,
  MarketsMap,
  VirtualCategoryInfo,
  VirtualMarketPlace,
  VirtualMarketsInfo,
} from '../vocabulary/outcome-types';

/** The names of the server's lists, such as the list of sports, each with the type of its items. */
export interface ReferenceItems {
  sports: Sport;
  outcomeCategories: OutcomeCategory;
  markets: MarketDefinition;
  currencies: Currency;
  marketCategories: MarketCategory;
  marketGroups: MarketGroupDefinition;
  systemCurrencies: SystemCurrency;
  matchPhases: MatchPhase;
  hotProbabilitiesGroups: HotProbabilitiesGroup;
  entityTags: EntityTag;
  virtualCategories: VirtualCategory;
}
export type ReferenceListName = keyof ReferenceItems;
export type ReferenceLists = { [Name in ReferenceListName]: ItemList<ReferenceItems[Name]> };

/** A list from the server, for example of all sports. `sortedIds` contains the ids in the server's order. */
export interface OrderedEntries<Item> {
  entries: Record<number, Item>;
  sortedIds: number[];
}

interface WithOrderedMarkets {
  orderedMarketsIds: number[];
}

interface StoredSystemCurrency extends SystemCurrency {
  /** A copy of `currency.id`, because the store finds currencies by their `id`. */
  id: number;
}

type HotProbabilitiesGroupSport = HotProbabilitiesGroup['sports'][number];

interface StoredHotProbabilitiesGroup extends Omit<HotProbabilitiesGroup, 'sports'> {
  sports: Record<number, HotProbabilitiesGroupSport>;
}

/**
 * The server's lists of sports, markets and other data that rarely changes, in the form in which the store keeps them.
 */
export interface ReferenceEntries {
  sports: Record<number, Sport>;
  sportsIdsOrder: number[];
  sportIdsByGenericSportId: Record<number, number[]>;
  outcomeCategories: Record<number, OutcomeCategory>;
  markets: MarketsMap;
  outcomeTypes: Record<number, OutcomeType>;
  /**
   * The ids of the outcome types that event lists show, by their codes. For example, "П1" is the code of a home win.
   */
  mainOutcomeTypes: Record<string, number>;
  currencies: Record<number, Currency>;
  systemCurrencies: Record<number, StoredSystemCurrency>;
  matchPhases: Record<number, MatchPhase>;
  entityTags: Record<number, EntityTag>;
  hotProbabilitiesGroups: Record<number, StoredHotProbabilitiesGroup>;
  marketGroups: OrderedEntries<MarketGroupDefinition>;
  marketCategories: OrderedEntries<MarketCategory & WithOrderedMarkets>;
  /** The sections on the page of an event ("categories") that show a market, by market id. */
  categoryMarketInfosMap: Record<number, CategoryMarketPlace[]>;

  // The next three fields describe the titled sections on the page of an event ("virtual categories"). They are empty
  // if the flag `NEW_OUTCOMES_STRUCT_ENABLED` is off.
  vCategoriesInfo: OrderedEntries<VirtualCategoryInfo>;
  vMarketsInfo: VirtualMarketsInfo;
  /**
   * The page of an event may divide a market into several parts ("virtual markets"), such as one for each half of the
   * match. Contains the ids of these parts by market id.
   */
  vMarketIdsByMarket: Record<number, number[]>;

  // The next two fields describe the titled sections on the page of an event ("virtual categories"). They are empty if
  // the flag `NEW_OUTCOMES_STRUCT_ENABLED` is on.
  virtualCategories: OrderedEntries<VirtualCategory & WithOrderedMarkets>;
  /**
   * The parts of each market ("virtual markets"), such as the totals of the first half, by market id. Also contains the
   * section of the event's page that shows each part.
   */
  virtualMarketInfosMap: Record<number, VirtualMarketPlace[]>;
}

const noOrderedEntries = { entries: {}, sortedIds: [] };

export const emptyEntries: ReferenceEntries = {
  sports: {},
  sportsIdsOrder: [],
  sportIdsByGenericSportId: {},
  outcomeCategories: {},
  markets: {},
  outcomeTypes: {},
  mainOutcomeTypes: {},
  currencies: {},
  systemCurrencies: {},
  matchPhases: {},
  entityTags: {},
  hotProbabilitiesGroups: {},
  marketGroups: noOrderedEntries,
  marketCategories: noOrderedEntries,
  categoryMarketInfosMap: {},
  vCategoriesInfo: noOrderedEntries,
  vMarketsInfo: {},
  vMarketIdsByMarket: {},
  virtualCategories: noOrderedEntries,
  virtualMarketInfosMap: {},
};
