import type {
  HotProbabilityMarketType,
  MarketLink,
  OrderDirection,
  ParameterOperator,
  ParameterType,
} from '@/core/wire';
import type { OutcomeParameter } from './odds';

export interface OutcomeType {
  id: number;
  code: string;
  /** May hold "{$competitor1}" and "{$competitor2}", as may the short name. */
  name: string;
  shortName?: string;
  marketId: number;
  marketLink?: MarketLink | null;
}

export interface MarketDefinition {
  id: number;
  name?: string;
  orderedOutcomeTypes: OutcomeType[];
}

export interface OutcomeCategory {
  id: number;
  name: string;
}

/** A condition on an outcome's parameter of the same type. */
export interface FilterParameter extends OutcomeParameter {
  operator: ParameterOperator;
}

/** A market as a market category shows it. */
export interface CategoryMarketInfo {
  id: number;
  marketId: number;
  title?: string;
  parameters: FilterParameter[];
  templateId: string;
  shortNamed?: boolean;
  shortNamedMobile?: boolean;
  groupedBy?: ParameterType[];
  appendedParameterTypes?: ParameterType[];
}

export interface MarketCategory {
  id: number;
  name: string;
  sportIds: number[];
  orderedMarkets: CategoryMarketInfo[];
}

export interface MarketGroupDefinition {
  id: number;
  name: string;
  categories: { marketCategoryId: number; categoryMarketIds: number[] }[];
}

export interface ParameterOrderRule {
  parameterType: ParameterType;
  direction?: OrderDirection;
}

export type OutcomeTypeOrder =
  | { schema: 'CommonOutcomeTypeOrders'; items: ParameterOrderRule[] }
  | {
      schema: 'OutcomeTypeSpecificOrders';
      items: { outcomeTypeId: number; orderedBy: ParameterOrderRule[] }[];
    };

export interface OutcomesGroup {
  /** A name template when it holds "{$" and "}". */
  name?: string;
  renderTemplateId: string;
  shortNamed?: boolean;
  shortNamedMobile?: boolean;
  orderedBy?: {
    orderedOutcomeTypeIds?: number[];
    outcomeTypeOrderedBy?: OutcomeTypeOrder;
  } | null;
}

/** Other names for the outcomes that pass the filter. */
export interface OutcomeCustomization {
  filteredBy: { outcomeTypeId?: number; parameters?: FilterParameter[] };
  name?: string;
  shortName?: string;
}

/** A part of a market that is shown as a market of its own. */
export interface VirtualMarket {
  id: number;
  filteredBy: { marketId: number; parameters?: FilterParameter[] };
  outcomesGroup: OutcomesGroup;
  outcomeCustomizations?: OutcomeCustomization[];
  groupedBy?: ParameterType[];
  groupsOrderedBy?: ParameterOrderRule[];
}

export interface VirtualCategory {
  id: number;
  name: string;
  sportIds: number[];
  orderedVirtualMarkets: VirtualMarket[];
}

/** The markets that lists of events show as columns, and for which sports. */
export interface HotProbabilitiesGroup {
  id: number;
  markets: HotProbabilityMarketType[];
  sports: { sportId: number; mobile?: boolean; desktop?: boolean }[];
}
