import type { OutcomesGroup } from '@/api/models/markets';
import { EventProbabilityTradingStatus, MarketLink, type ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome, VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';

/** Returns a made-up outcome type id for tests, for example 4 for `MarketLink.TotalOver`. */
export const typeOf = (link: MarketLink) => Object.values(MarketLink).indexOf(link) + 1;

/** Creates an outcome. Keys of `parameters` are parameter types without the prefix "PARAMETER_". */
export const outcome = (
  name: string,
  link: MarketLink = MarketLink.Any,
  parameters: Record<string, string> = {},
): EventProbabilityOutcome => ({
  eventId: 1,
  outcomeTypeId: typeOf(link),
  parameters: Object.entries(parameters).map(([type, value]) => ({
    type: `PARAMETER_${type}` as ParameterType,
    value,
  })),
  odd: 2,
  tradingStatus: EventProbabilityTradingStatus.Trading,
  outcomeTypeData: { id: typeOf(link), code: '', name, marketId: 1, marketLink: link },
});

export const market = (
  renderTemplateId: string,
  group: Partial<OutcomesGroup> = {},
  rest: Partial<VirtualMarketInfo> = {},
): VirtualMarketInfo => ({
  id: 1,
  vCategoryId: 1,
  filteredBy: { marketId: 1 },
  outcomesGroup: { renderTemplateId, ...group },
  shouldCustomizeGroupName: false,
  shouldCustomizeOutcomeName: false,
  ...rest,
});
