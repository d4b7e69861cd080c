import type { OutcomeType, VirtualMarket } from '@/api/models/markets';
import type { EventProbability } from '@/api/models/odds';
import { translate } from '@/localization/translator';
import { customizeGroupName } from '@/sports-data/outcomes/name-templates';
import { getEventProbabilityOutcomeNameV3, hasShortName } from '@/sports-data/outcomes/naming';
import { passesFilters } from '@/sports-data/outcomes/rules/parameter-filters';
import type {
  EventSides,
  PlayersMap,
  VirtualCategoryInfo,
  VirtualMarketInfo,
  VirtualMarketPlace,
} from '@/sports-data/vocabulary/outcome-types';
import { SIDE_NAMES } from '../vocabulary/side-names';
import { KNOWN_TEMPLATES } from '../vocabulary/template-ids';

interface TitledOutcome {
  outcome: Pick<EventProbability, 'outcomeTypeId' | 'parameters'>;
  outcomeType: OutcomeType;
  /**
   * The part of a market ("virtual market") to which the outcome belongs, such as the totals of the first half.
   * Undefined if the outcome doesn't contain the id of this part.
   */
  vMarketInfo?: VirtualMarketInfo;
  vCategoryInfo?: VirtualCategoryInfo;
  /**
   * All parts of each market, such as the totals of the first half, by market id. If an outcome doesn't contain the id
   * of its part, the app finds the part here by the outcome's parameters, such as the half.
   */
  virtualMarketInfosMap: Partial<Record<number, VirtualMarketPlace[]>>;
  sportId: number;
  clientType: string;
  players: PlayersMap;
  eventCompetitors: EventSides;
}

/** Parameters that say to which part of a match an outcome belongs, such as `HALF_NUMBER` and `GOAL_NUMBER`. */
const PART_PARAMETER = /_(NUMBER|FROM|TO)$/;

/**
 * Returns whether a market knows the part of the match to which an outcome belongs. A market for the whole match doesn't
 * mention the parameter `HALF_NUMBER` in its filters, groups or names. It may have no filters, so outcomes of the first
 * half would pass them.
 */
export const knowsPartOf = (market: VirtualMarket, { parameters }: Pick<EventProbability, 'parameters'>) => {
  const parts = (parameters ?? []).filter(({ type }) => PART_PARAMETER.test(type));
  return parts.every(({ type }) => JSON.stringify(market).includes(type));
};

const findLocation = ({
  outcome,
  outcomeType,
  vMarketInfo,
  vCategoryInfo,
  virtualMarketInfosMap,
  sportId,
}: TitledOutcome): (Pick<VirtualMarketPlace, 'market'> & { category: { name: string } }) | undefined => {
  if (vMarketInfo && vCategoryInfo) return { market: vMarketInfo, category: vCategoryInfo };
  if (!outcomeType.marketId) return undefined;
  const places = virtualMarketInfosMap[outcomeType.marketId]?.filter(
    ({ market, category }) =>
      category.sportIds.includes(sportId) && passesFilters(outcome.parameters, market.filteredBy.parameters),
  );
  return places?.find(({ market }) => knowsPartOf(market, outcome)) ?? places?.[0];
};

/**
 * Returns the names of a market and its outcome, for example "Totals. Total (2.5) O". Empty until the market is loaded.
 */
export const getOutcomeNameInBasket = (titled: TitledOutcome): string => {
  const place = findLocation(titled);
  if (!place) return '';
  const { market, category } = place;
  const { outcome, outcomeType, eventCompetitors, players, clientType } = titled;
  const { name: groupName, renderTemplateId: templateId } = market.outcomesGroup;

  const parts = [category.name];
  // Add the market's title if the outcome's name doesn't contain it. This depends on the layout of the market
  // (`templateId`). Also add the title for unknown layouts.
  if (groupName && (/^(L|SK)/.test(templateId) || !KNOWN_TEMPLATES.includes(templateId))) {
    parts.push(customizeGroupName(groupName, [outcome], market, eventCompetitors));
  }
  parts.push(
    getEventProbabilityOutcomeNameV3({
      eventProbability: outcome,
      market,
      players,
      templateId,
      outcomeType,
      eventCompetitors,
      isShortNamed: hasShortName(market, clientType),
    }),
  );
  const side = outcomeType.marketLink && SIDE_NAMES[outcomeType.marketLink];
  return parts.join('. ') + (side ? ` ${translate(side)}` : '');
};
