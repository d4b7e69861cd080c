import type { MarketLink } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { OddCell } from '../../vocabulary/template-types';

/** Splits a list into rows of `size` items. The last row may be shorter. */
export const listToMatrix = <Item>(items: readonly Item[], size: number): Item[][] => {
  const rows: Item[][] = [];
  for (let start = 0; start < items.length; start += size) rows.push(items.slice(start, start + size));
  return rows;
};

/** The two outcomes of one row, such as over and under. */
export type Pair = [first?: EventProbabilityOutcome, second?: EventProbabilityOutcome];

/** Puts an outcome into the first or second place of a row. If the place is taken, the outcome there is replaced. */
export const placeInPair = (
  [first, second]: Pair = [],
  outcome: EventProbabilityOutcome,
  isFirst: boolean,
): Pair => (isFirst ? [outcome, second] : [first, outcome]);

export const nameOf = ({ outcomeTypeData }: EventProbabilityOutcome) => outcomeTypeData.name;

export const namedCell = (outcome: EventProbabilityOutcome): OddCell => ({
  outcome,
  marketLabel: nameOf(outcome),
});

export const linkOf = (outcome?: EventProbabilityOutcome) => outcome?.outcomeTypeData.marketLink;

export const isInMarketLink = (
  outcomes: readonly (EventProbabilityOutcome | undefined)[],
  links: readonly MarketLink[],
) => outcomes.some((outcome) => links.some((link) => link === linkOf(outcome)));
