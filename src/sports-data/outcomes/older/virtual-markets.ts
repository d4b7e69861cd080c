import { getValues } from '@/core/store/lists';
import type { ReferenceEntries } from '../../reference/entries';
import type { EventProbabilityByVirtualMarket, EventVirtualCategory } from '../../vocabulary/outcome-types';
import { getOrderedOutcomeKeys, mapProbabilitiesToOutcomes } from '../diff/market-outcomes';
import { getOutcomeKey } from '../diff/outcome-key';
import type { EventOddsSource } from './category-markets';
import { compareRecords, getChangedList, listCategories, placeMarkets } from './market-records';

interface VirtualMarketsSource
  extends EventOddsSource,
    Pick<ReferenceEntries, 'virtualCategories' | 'virtualMarketInfosMap'> {
  /**
   * The event's markets before its odds changed. The app compares them with the new markets and updates only those that
   * differ.
   */
  eventProbabilitiesByVirtualMarket?: Record<string, EventProbabilityByVirtualMarket>;
  virtualCategoriesInfos?: EventVirtualCategory[];
}

/**
 * Returns the markets on an event's page that have changed or disappeared since the last update of the odds. If one of
 * the page's sections, such as "Halves", has changed, returns all sections, too.
 */
export const computeEventProbabilitiesByMarketV3 = (source: VirtualMarketsSource) => {
  const { eventId } = source;
  const placed = placeMarkets({
    ...source,
    getPlaces: (marketId) =>
      (source.virtualMarketInfosMap[marketId] ?? []).map(({ market, category }) => ({
        info: market,
        categoryId: category.id,
        sportIds: category.sportIds,
        filters: market.filteredBy.parameters,
      })),
    nameOutcomes: (probabilities, market) => {
      const byKey = Object.fromEntries(probabilities.map((odd) => [getOutcomeKey(odd), odd]));
      const outcomes = mapProbabilitiesToOutcomes(byKey, market, source);
      return getValues(getOrderedOutcomeKeys(outcomes, market, source.marketsMap), outcomes);
    },
  });

  const records = placed.map(
    ({ key, marketId, categoryId, info, probabilities }): [string, EventProbabilityByVirtualMarket] => [
      key,
      { eventId, virtualCategoryId: categoryId, marketId, virtualMarketId: info.id, probabilities },
    ],
  );
  const categories = listCategories(placed, source.virtualCategories).map(
    ({ id, name, markets }): EventVirtualCategory => ({
      categoryId: id,
      categoryName: name,
      virtualMarkets: markets,
    }),
  );
  return {
    ...compareRecords(source.eventProbabilitiesByVirtualMarket, Object.fromEntries(records)),
    changedCategoriesInfos: getChangedList(source.virtualCategoriesInfos, categories),
  };
};
