import { allMarkets, marketsOf } from '../markets/catalogue';
import { type Category, categories, categoryNames, groups } from '../markets/categories';
import { type Market, marketIdOf, outcomeTypeId, virtualMarketId } from '../markets/market';
import { nameIn } from '../names/names';
import { sportIds } from '../rules';
import type {
  Locale,
  MarketCategoryRecord,
  MarketGroupRecord,
  MarketRecord,
  NamedRecord,
  VirtualCategoryRecord,
  VirtualMarketRecord,
} from '../types';

const categoryId = (category: Category) => categoryNames.indexOf(category) + 1;

export function outcomeCategoryId(typeId: number): number {
  const market = allMarkets.find(({ id }) => id === marketIdOf(typeId));
  return market ? categoryId(market.category) : 0;
}

const sportsOf = (category: Category) =>
  sportIds.filter((sportId) => marketsOf(sportId).some((market) => market.category === category));

const marketsIn = (category: Category) => allMarkets.filter((market) => market.category === category);

const typeIds = ({ id, types }: Market) => types.map((_, index) => outcomeTypeId(id, index));

const parameterTypes = ({ groupedBy = [] }: Market) => groupedBy.map((name) => `PARAMETER_${name}`);

export const markets = (locale: Locale): MarketRecord[] =>
  allMarkets.map(({ id, title, types }) => ({
    id,
    name: nameIn(locale, title),
    orderedOutcomeTypes: types.map(({ name, shortName = name, link = 'ANY', code }, index) => {
      const typeId = outcomeTypeId(id, index);
      return {
        id: typeId,
        code: code ?? `O${typeId}`,
        name: nameIn(locale, name),
        shortName: nameIn(locale, shortName),
        marketId: id,
        marketLink: link,
      };
    }),
  }));

function virtualMarket(market: Market, locale: Locale): VirtualMarketRecord {
  const isShortNamed = market.types.some(({ shortName }) => shortName);
  return {
    id: virtualMarketId(market.id),
    filteredBy: { marketId: market.id, parameters: [] },
    outcomesGroup: {
      name: nameIn(locale, market.title),
      renderTemplateId: market.template,
      shortNamed: isShortNamed,
      shortNamedMobile: isShortNamed,
      orderedBy: { orderedOutcomeTypeIds: typeIds(market) },
    },
    groupedBy: parameterTypes(market),
    groupsOrderedBy: parameterTypes(market).map((parameterType) => ({ parameterType, direction: 'ASC' })),
    outcomeCustomizations: market.types.flatMap(({ shownAs }, index) => {
      const name = shownAs && nameIn(locale, shownAs);
      return name
        ? [{ filteredBy: { outcomeTypeId: outcomeTypeId(market.id, index) }, name, shortName: name }]
        : [];
    }),
  };
}

export const outcomeCategories = (locale: Locale): NamedRecord[] =>
  categoryNames.map((category) => ({ id: categoryId(category), name: nameIn(locale, categories[category]) }));

export const virtualCategories = (locale: Locale): VirtualCategoryRecord[] =>
  categoryNames.map((category) => ({
    id: categoryId(category),
    name: nameIn(locale, categories[category]),
    sportIds: sportsOf(category),
    orderedVirtualMarkets: marketsIn(category).map((market) => virtualMarket(market, locale)),
  }));

export const marketCategories = (locale: Locale): MarketCategoryRecord[] =>
  virtualCategories(locale).map(({ orderedVirtualMarkets, ...category }) => ({
    ...category,
    orderedMarkets: orderedVirtualMarkets.map(({ id, filteredBy, outcomesGroup, groupedBy }) => ({
      id,
      marketId: filteredBy.marketId,
      title: outcomesGroup.name,
      parameters: [],
      templateId: outcomesGroup.renderTemplateId,
      shortNamed: outcomesGroup.shortNamed,
      shortNamedMobile: outcomesGroup.shortNamedMobile,
      groupedBy,
    })),
  }));

export const marketGroups = (locale: Locale): MarketGroupRecord[] =>
  groups.map((group, index) => ({
    id: index + 1,
    name: nameIn(locale, group.name),
    categories: group.categories.map((category) => ({
      marketCategoryId: categoryId(category),
      categoryMarketIds: marketsIn(category).map(({ id }) => virtualMarketId(id)),
    })),
  }));
