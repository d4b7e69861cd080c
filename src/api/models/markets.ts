import {
  HotProbabilityMarketType,
  type MarketLink,
  type OrderDirection,
  type ParameterOperator,
  type ParameterType,
} from '@/core/wire';
import {
  decisive,
  exactly,
  flag,
  ifAbsent,
  known,
  list,
  number,
  oneOf,
  optional,
  or,
  orNull,
  type Reading,
  record,
  type TypeOf,
  text,
  wholeList,
} from '../records';

const parameterTypes = optional(wholeList(oneOf<ParameterType>()));

export const outcomeType = record({
  id: number,
  code: or(text, ''),
  /** May hold "{$competitor1}" and "{$competitor2}", as may the short name. */
  name: or(text, ''),
  shortName: optional(text),
  /** 0 if it isn't told. */
  marketId: or(number, 0),
  marketLink: optional(orNull(oneOf<MarketLink>())),
});
export type OutcomeType = TypeOf<typeof outcomeType>;

export const marketDefinition = record({
  id: number,
  name: optional(text),
  orderedOutcomeTypes: list(outcomeType),
});
export type MarketDefinition = TypeOf<typeof marketDefinition>;

export const outcomeCategory = record({ id: number, name: or(text, '') });
export type OutcomeCategory = TypeOf<typeof outcomeCategory>;

/** A condition on an outcome's parameter of the same type. */
export const filterParameter = record({
  type: oneOf<ParameterType>(),
  value: ifAbsent(text, ''),
  /** Any value will do without one. */
  operator: decisive(oneOf<ParameterOperator>()),
});
export type FilterParameter = TypeOf<typeof filterParameter>;

/** A market as a market category shows it. */
export const categoryMarketInfo = record({
  id: number,
  marketId: number,
  title: optional(text),
  parameters: wholeList(filterParameter),
  templateId: or(text, ''),
  shortNamed: optional(flag),
  shortNamedMobile: optional(flag),
  groupedBy: parameterTypes,
  appendedParameterTypes: parameterTypes,
});
export type CategoryMarketInfo = TypeOf<typeof categoryMarketInfo>;

export const marketCategory = record({
  id: number,
  name: or(text, ''),
  sportIds: list(number),
  orderedMarkets: list(categoryMarketInfo),
});
export type MarketCategory = TypeOf<typeof marketCategory>;

export const marketGroupDefinition = record({
  id: number,
  name: or(text, ''),
  categories: list(record({ marketCategoryId: number, categoryMarketIds: list(number) })),
});
export type MarketGroupDefinition = TypeOf<typeof marketGroupDefinition>;

export const parameterOrderRule = record({
  /** Without one it orders nothing. */
  parameterType: or(oneOf<ParameterType>(), '' as ParameterType),
  direction: optional(oneOf<OrderDirection>()),
});
export type ParameterOrderRule = TypeOf<typeof parameterOrderRule>;

const commonOrder = record({
  schema: exactly('CommonOutcomeTypeOrders'),
  items: wholeList(parameterOrderRule),
});
const SPECIFIC = 'OutcomeTypeSpecificOrders';
const specificOrder = record({
  schema: exactly(SPECIFIC),
  items: wholeList(record({ outcomeTypeId: number, orderedBy: wholeList(parameterOrderRule) })),
});
const hasSpecificOrder = (order: unknown) => (order as { schema?: unknown } | null)?.schema === SPECIFIC;
const outcomeTypeOrder: Reading<TypeOf<typeof commonOrder> | TypeOf<typeof specificOrder>> = (value) =>
  (hasSpecificOrder(value) ? specificOrder : commonOrder)(value);
export type OutcomeTypeOrder = TypeOf<typeof outcomeTypeOrder>;

export const outcomesGroup = record({
  /** A name template when it holds "{$" and "}". */
  name: optional(text),
  /** Without one that the app knows, each outcome has a line of its own. */
  renderTemplateId: or(text, ''),
  shortNamed: optional(flag),
  shortNamedMobile: optional(flag),
  orderedBy: optional(
    orNull(
      record({
        orderedOutcomeTypeIds: optional(wholeList(number)),
        outcomeTypeOrderedBy: optional(outcomeTypeOrder),
      }),
    ),
  ),
});
export type OutcomesGroup = TypeOf<typeof outcomesGroup>;

/** Other names for the outcomes that pass the filter. */
export const outcomeCustomization = record({
  filteredBy: decisive(
    record({ outcomeTypeId: decisive(number), parameters: decisive(wholeList(filterParameter)) }),
  ),
  name: optional(text),
  shortName: optional(text),
});
export type OutcomeCustomization = TypeOf<typeof outcomeCustomization>;

/** Outcomes that tell their virtual market themselves don't need it. */
const marketFilter = record({
  marketId: or(number, 0),
  parameters: decisive(wholeList(filterParameter)),
});

/** A part of a market that is shown as a market of its own. */
export const virtualMarket = record({
  id: number,
  filteredBy: or(marketFilter, { marketId: 0 }),
  outcomesGroup: or(outcomesGroup, { renderTemplateId: '' }),
  outcomeCustomizations: optional(list(outcomeCustomization)),
  groupedBy: parameterTypes,
  groupsOrderedBy: optional(wholeList(parameterOrderRule)),
});
export type VirtualMarket = TypeOf<typeof virtualMarket>;

export const virtualCategory = record({
  id: number,
  name: or(text, ''),
  sportIds: list(number),
  orderedVirtualMarkets: list(virtualMarket),
});
export type VirtualCategory = TypeOf<typeof virtualCategory>;

/** The markets that lists of events show as columns, and for which sports. */
export const hotProbabilitiesGroup = record({
  id: number,
  markets: list(known(HotProbabilityMarketType)),
  sports: list(record({ sportId: number, mobile: optional(flag), desktop: optional(flag) })),
});
export type HotProbabilitiesGroup = TypeOf<typeof hotProbabilitiesGroup>;
