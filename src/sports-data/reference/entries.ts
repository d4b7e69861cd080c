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

/** The server's lists. */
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

/** Records by id, and their ids in the server's order. */
export interface OrderedEntries<Item> {
  entries: Record<number, Item>;
  sortedIds: number[];
}

interface WithOrderedMarkets {
  orderedMarketsIds: number[];
}

interface StoredSystemCurrency extends SystemCurrency {
  /** The currency's own. */
  id: number;
}

type HotProbabilitiesGroupSport = HotProbabilitiesGroup['sports'][number];

interface StoredHotProbabilitiesGroup extends Omit<HotProbabilitiesGroup, 'sports'> {
  /** By sport id. */
  sports: Record<number, HotProbabilitiesGroupSport>;
}

/** What is kept of the lists: records by id, and the indexes that spare a search through them. */
export interface ReferenceEntries {
  sports: Record<number, Sport>;
  sportsIdsOrder: number[];
  sportIdsByGenericSportId: Record<number, number[]>;
  outcomeCategories: Record<number, OutcomeCategory>;
  markets: MarketsMap;
  outcomeTypes: Record<number, OutcomeType>;
  /** Outcome type ids by main outcome code. */
  mainOutcomeTypes: Record<string, number>;
  currencies: Record<number, Currency>;
  systemCurrencies: Record<number, StoredSystemCurrency>;
  matchPhases: Record<number, MatchPhase>;
  entityTags: Record<number, EntityTag>;
  hotProbabilitiesGroups: Record<number, StoredHotProbabilitiesGroup>;
  marketGroups: OrderedEntries<MarketGroupDefinition>;
  marketCategories: OrderedEntries<MarketCategory & WithOrderedMarkets>;
  /** By market id. */
  categoryMarketInfosMap: Record<number, CategoryMarketPlace[]>;

  // The virtual categories, in the form that the current outcome computation reads.
  vCategoriesInfo: OrderedEntries<VirtualCategoryInfo>;
  vMarketsInfo: VirtualMarketsInfo;
  /** Virtual market ids by market id. */
  vMarketIdsByMarket: Record<number, number[]>;

  // The same in the form of the computation before it.
  virtualCategories: OrderedEntries<VirtualCategory & WithOrderedMarkets>;
  /** By market id. */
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
