import type { OutcomeParameter } from './odds';

export interface SportRecord {
  id: number;
  code: string;
  name: string;
  /**
   * The id of the general sport whose lists also contain the matches of this sport. For example, cyber football belongs
   * to cybersport.
   */
  genericSportId: number | null;
}

export interface NamedRecord {
  id: number;
  name: string;
}

export interface ControlQuestionRecord {
  id: string;
  name: string;
  text: string;
}

export type MarketLink =
  'ANY' | 'TOTAL_OVER' | 'TOTAL_UNDER' | 'HANDICAP_HOME' | 'HANDICAP_AWAY' | 'YES' | 'NO';

export interface MarketRecord extends NamedRecord {
  orderedOutcomeTypes: {
    id: number;
    code: string;
    name: string;
    shortName: string;
    marketId: number;
    marketLink: MarketLink;
  }[];
}

/** How the match page arranges the odds of a market, for example in two or three columns. */
export type TemplateId =
  `${'K1' | 'K2' | 'K3' | 'G2' | 'H2' | 'SK2' | 'SK3'}Template` | `L${'K2' | 'K3' | 'G2' | 'H2'}Template`;

type Direction = 'ASC' | 'DESC';

export interface VirtualMarketRecord {
  id: number;
  filteredBy: { marketId: number; parameters: (OutcomeParameter & { operator: string })[] };
  outcomesGroup: {
    name: string;
    renderTemplateId: TemplateId;
    shortNamed: boolean;
    shortNamedMobile: boolean;
    orderedBy: { orderedOutcomeTypeIds: number[] };
  };
  groupedBy: string[];
  groupsOrderedBy: { parameterType: string; direction: Direction }[];
  outcomeCustomizations: { filteredBy: { outcomeTypeId: number }; name: string; shortName: string }[];
}

export interface VirtualCategoryRecord extends NamedRecord {
  sportIds: number[];
  orderedVirtualMarkets: VirtualMarketRecord[];
}

/**
 * The markets in a section of the match page, in the format for older apps. `VirtualCategoryRecord` is the newer
 * format.
 */
export interface MarketCategoryRecord extends NamedRecord {
  sportIds: number[];
  orderedMarkets: {
    id: number;
    marketId: number;
    title: string;
    parameters: OutcomeParameter[];
    templateId: TemplateId;
    shortNamed: boolean;
    shortNamedMobile: boolean;
    groupedBy: string[];
  }[];
}

export interface MarketGroupRecord extends NamedRecord {
  categories: { marketCategoryId: number; categoryMarketIds: number[] }[];
}

export interface CurrencyRecord {
  id: number;
  code: string;
  symbol: string;
}

/** The smallest stake and the largest payout of a bet in this currency, in hundredths. */
export interface SystemCurrencyRecord {
  currency: CurrencyRecord;
  min_bet: number;
  max_payout: number;
}

export interface HotProbabilitiesGroupRecord {
  id: number;
  markets: string[];
  sports: { sportId: number; mobile: boolean; desktop: boolean }[];
}
