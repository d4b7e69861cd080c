import {
  HotProbabilityMarketType,
  type MarketLink,
  type OrderDirection,
  type ParameterOperator,
  type ParameterType,
} from '@/core/wire';
import {
  asText,
  completeList,
  decisive,
  exactly,
  flag,
  ifAbsent,
  list,
  number,
  oneOf,
  oneOfValues,
  optional,
  orNull,
  type Reading,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';

const parameterTypes = optional(completeList(oneOf<ParameterType>()));

export const outcomeType = record({
  id: number,
  code: withDefault(text, ''),
  /** May contain the placeholders "{$competitor1}" and "{$competitor2}". So may `shortName`. */
  name: withDefault(text, ''),
  shortName: optional(text),
  /** The market that the outcome type belongs to. 0 if the server sends no id. */
  marketId: withDefault(number, 0),
  marketLink: optional(orNull(oneOf<MarketLink>())),
});
export type OutcomeType = TypeOf<typeof outcomeType>;

export const marketDefinition = record({
  id: number,
  name: optional(text),
  orderedOutcomeTypes: list(outcomeType),
});
export type MarketDefinition = TypeOf<typeof marketDefinition>;

export const outcomeCategory = record({ id: number, name: withDefault(text, '') });
export type OutcomeCategory = TypeOf<typeof outcomeCategory>;

/** A condition for one parameter of an outcome, for example that the outcome belongs to the first half of the match. */
export const filterParameter = record({
  type: oneOf<ParameterType>(),
  value: ifAbsent(asText, ''),
  /**
   * For example, "less than or equal" with the `value` 2.5 selects the outcomes "over 1.5" and "over 2.5", but not
   * "over 3.5". Without an operator, `value` is ignored.
   */
  operator: decisive(oneOf<ParameterOperator>()),
});
export type FilterParameter = TypeOf<typeof filterParameter>;

/** Describes how the page of a match shows one market, such as "Total goals". */
export const categoryMarketInfo = record({
  id: number,
  marketId: number,
  title: optional(text),
  parameters: completeList(filterParameter),
  templateId: withDefault(text, ''),
  shortNamed: optional(flag),
  shortNamedMobile: optional(flag),
  groupedBy: parameterTypes,
  appendedParameterTypes: parameterTypes,
});
export type CategoryMarketInfo = TypeOf<typeof categoryMarketInfo>;

export const marketCategory = record({
  id: number,
  name: withDefault(text, ''),
  sportIds: list(number),
  orderedMarkets: list(categoryMarketInfo),
});
export type MarketCategory = TypeOf<typeof marketCategory>;

export const marketGroupDefinition = record({
  id: number,
  name: withDefault(text, ''),
  categories: list(record({ marketCategoryId: number, categoryMarketIds: list(number) })),
});
export type MarketGroupDefinition = TypeOf<typeof marketGroupDefinition>;

export const parameterOrderRule = record({
  /**
   * The kind of value by which outcomes are sorted, such as the total, which is 2.5 in "over 2.5". An invalid type
   * becomes an empty text, which leaves the order unchanged.
   */
  parameterType: withDefault(oneOf<ParameterType>(), '' as ParameterType),
  direction: optional(oneOf<OrderDirection>()),
});
export type ParameterOrderRule = TypeOf<typeof parameterOrderRule>;

const commonOrder = record({
  schema: exactly('CommonOutcomeTypeOrders'),
  items: completeList(parameterOrderRule),
});
const SPECIFIC = 'OutcomeTypeSpecificOrders';
const specificOrder = record({
  schema: exactly(SPECIFIC),
  items: completeList(record({ outcomeTypeId: number, orderedBy: completeList(parameterOrderRule) })),
});
const hasSpecificOrder = (order: unknown) => (order as { schema?: unknown } | null)?.schema === SPECIFIC;
const outcomeTypeOrder: Reading<TypeOf<typeof commonOrder> | TypeOf<typeof specificOrder>> = (value) =>
  (hasSpecificOrder(value) ? specificOrder : commonOrder)(value);
export type OutcomeTypeOrder = TypeOf<typeof outcomeTypeOrder>;

export const outcomesGroup = record({
  /** May contain placeholders, for example "Goal {$PARAMETER_GOAL_NUMBER}". */
  name: optional(text),
  /**
   * Selects how the buttons of the outcomes are arranged. If the app doesn't know the id, each outcome gets a row of
   * its own.
   */
  renderTemplateId: withDefault(text, ''),
  shortNamed: optional(flag),
  shortNamedMobile: optional(flag),
  orderedBy: optional(
    orNull(
      record({
        orderedOutcomeTypeIds: optional(completeList(number)),
        outcomeTypeOrderedBy: optional(outcomeTypeOrder),
      }),
    ),
  ),
});
export type OutcomesGroup = TypeOf<typeof outcomesGroup>;

/** Gives another name to the outcomes that match the conditions in `filteredBy`. */
export const outcomeCustomization = record({
  filteredBy: decisive(
    record({ outcomeTypeId: decisive(number), parameters: decisive(completeList(filterParameter)) }),
  ),
  name: optional(text),
  shortName: optional(text),
});
export type OutcomeCustomization = TypeOf<typeof outcomeCustomization>;

/**
 * Selects the outcomes that belong to a virtual market, which is a part of a market with its own title. Outcomes that
 * contain a `virtualMarketId` already say where they belong, and don't need this filter.
 */
const marketFilter = record({
  marketId: withDefault(number, 0),
  parameters: decisive(completeList(filterParameter)),
});

/** A part of a market that the page of a match shows under a title of its own. */
export const virtualMarket = record({
  id: number,
  filteredBy: withDefault(marketFilter, { marketId: 0 }),
  outcomesGroup: withDefault(outcomesGroup, { renderTemplateId: '' }),
  outcomeCustomizations: optional(list(outcomeCustomization)),
  groupedBy: parameterTypes,
  groupsOrderedBy: optional(completeList(parameterOrderRule)),
});
export type VirtualMarket = TypeOf<typeof virtualMarket>;

export const virtualCategory = record({
  id: number,
  name: withDefault(text, ''),
  sportIds: list(number),
  orderedVirtualMarkets: list(virtualMarket),
});
export type VirtualCategory = TypeOf<typeof virtualCategory>;

/** For each sport in `sports`, lists of events show the odds of the markets in `markets`. */
export const hotProbabilitiesGroup = record({
  id: number,
  markets: list(oneOfValues(HotProbabilityMarketType)),
  sports: list(record({ sportId: number, mobile: optional(flag), desktop: optional(flag) })),
});
export type HotProbabilitiesGroup = TypeOf<typeof hotProbabilitiesGroup>;
