import type { OutcomeType, VirtualMarket } from '@/api/models/markets';
import type { EventProbability } from '@/api/models/odds';
import type { EventProbabilityOutcome, MarketsMap, NameTemplateFlags } from '../../vocabulary/outcome-types';
import { getEventProbabilityOutcomeNameV3, hasShortName } from '../naming';
import type { NamingSource } from '../outcomes-source';
import { getOutcomeTypeOrder, groupByOutcomeTypeId, sortOutcomes } from '../rules/outcome-order';
import { getOutcomeKey } from './outcome-key';

export type Probabilities = Record<string, EventProbability>;
type TemplatedMarket = VirtualMarket & NameTemplateFlags;

export type Outcomes = Record<string, EventProbabilityOutcome>;

const getOrderedOutcomeTypes = ({ filteredBy }: TemplatedMarket, marketsMap: MarketsMap): OutcomeType[] =>
  marketsMap[filteredBy.marketId]?.orderedOutcomeTypes ?? [];

/** Adds names to the outcomes. Leaves out outcomes whose type is unknown, because they have no name. */
export const mapProbabilitiesToOutcomes = (
  probabilities: Probabilities,
  market: TemplatedMarket,
  { marketsMap, playersMap, eventCompetitors, clientType }: NamingSource,
): Outcomes => {
  const isShortNamed = hasShortName(market, clientType);
  const types = new Map(getOrderedOutcomeTypes(market, marketsMap).map((type) => [type.id, type]));
  const outcomes: Outcomes = {};
  for (const [key, eventProbability] of Object.entries(probabilities)) {
    const outcomeType = types.get(eventProbability.outcomeTypeId);
    if (!outcomeType) continue;
    const name = getEventProbabilityOutcomeNameV3({
      eventProbability,
      market,
      players: playersMap,
      templateId: market.outcomesGroup.renderTemplateId,
      outcomeType,
      eventCompetitors,
      isShortNamed,
    });
    outcomes[key] = { ...eventProbability, outcomeTypeData: { ...outcomeType, name } };
  }
  return outcomes;
};

export const getOrderedOutcomeKeys = (
  outcomes: Outcomes,
  market: TemplatedMarket,
  marketsMap: MarketsMap,
): string[] => {
  const { orderedBy } = market.outcomesGroup;
  const byType = groupByOutcomeTypeId(Object.values(outcomes));
  return getOutcomeTypeOrder(getOrderedOutcomeTypes(market, marketsMap), orderedBy).flatMap((typeId) =>
    sortOutcomes(byType.get(typeId) ?? [], typeId, orderedBy).map(getOutcomeKey),
  );
};
