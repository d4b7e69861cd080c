import { MarketLink } from '@/core/wire';
import type { EventProbabilityOutcome, VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';
import { isInMarketLink, linkOf } from './cells';

type Sides = readonly [usual: MarketLink, other: MarketLink];

export const TOTALS: Sides = [MarketLink.TotalOver, MarketLink.TotalUnder];
export const YES_NO: Sides = [MarketLink.Yes, MarketLink.No];
const HANDICAPS: Sides = [MarketLink.HandicapHome, MarketLink.HandicapAway];

const getFirstTypeId = ({ outcomesGroup }: VirtualMarketInfo) =>
  outcomesGroup.orderedBy?.orderedOutcomeTypeIds?.[0];

/** The side that the market's order puts first, even if it has no outcomes now. */
const getFirstSide = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
  [usual, other]: Sides,
): MarketLink => {
  const firstTypeId = getFirstTypeId(market);
  if (firstTypeId === undefined) return usual;
  const first = outcomes.find(({ outcomeTypeId }) => outcomeTypeId === firstTypeId);
  if (first) return linkOf(first) ?? usual;
  return linkOf(outcomes[0]) === usual ? other : usual;
};

/** Of a market with totals, or with yes and no. */
export const getFirstColumnMarketLink = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
): MarketLink => {
  const sides = [TOTALS, YES_NO].find((links) => isInMarketLink(outcomes, links));
  return sides ? getFirstSide(outcomes, market, sides) : MarketLink.Any;
};

/** Of a market with handicaps. */
export const getFirstColumnInfo = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
) => {
  const firstTypeId = isInMarketLink(outcomes, HANDICAPS) ? getFirstTypeId(market) : undefined;
  return firstTypeId === undefined
    ? { marketLink: MarketLink.HandicapHome, outcomeTypeId: outcomes[0]?.outcomeTypeId }
    : { marketLink: getFirstSide(outcomes, market, HANDICAPS), outcomeTypeId: firstTypeId };
};
