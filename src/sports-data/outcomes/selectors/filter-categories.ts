import type { MarketGroupDefinition } from '@/api/models/markets';
import { doesStringMatchSearchRegExp, regExpSearchString, searchRegExpReplaceFunc } from './search-marks';

interface TitledCategory<Market> {
  id: number;
  name: string;
  markets: Market[];
}

interface MarketTitles<Market> {
  getTitle(market: Market): string;
  withTitle(market: Market, title: string): Market;
}

const search = <Market>(
  category: TitledCategory<Market>,
  searched: RegExp,
  { getTitle, withTitle }: MarketTitles<Market>,
): TitledCategory<Market> => {
  const mark = searchRegExpReplaceFunc(searched);
  if (doesStringMatchSearchRegExp(category.name, searched)) return { ...category, name: mark(category.name) };
  const markets = category.markets.filter((market) =>
    doesStringMatchSearchRegExp(getTitle(market), searched),
  );
  return { ...category, markets: markets.map((market) => withTitle(market, mark(getTitle(market)))) };
};

/**
 * Searches the markets of `marketGroup`. Keeps a market if its title or the title of its section ("category") contains
 * the search text. Puts "<span>" and "</span>" around this text, so that the screen can highlight it.
 */
export const filterCategories = <Market extends { id: number }>(
  categories: TitledCategory<Market>[],
  titles: MarketTitles<NoInfer<Market>>,
  { marketGroup, searchText }: { marketGroup?: MarketGroupDefinition; searchText?: string },
): TitledCategory<Market>[] => {
  const group = marketGroup?.categories.map(
    ({ marketCategoryId, categoryMarketIds }) => [marketCategoryId, new Set(categoryMarketIds)] as const,
  );
  const marketIds = group && new Map(group);
  // Ignore the space that keyboards add after a suggested word.
  const wanted = searchText?.trim();
  const searched = wanted ? regExpSearchString(wanted) : undefined;
  return categories
    .map((category) =>
      marketIds
        ? { ...category, markets: category.markets.filter(({ id }) => marketIds.get(category.id)?.has(id)) }
        : category,
    )
    .map((category) => (searched ? search(category, searched, titles) : category))
    .filter(({ markets }) => markets.length > 0);
};
