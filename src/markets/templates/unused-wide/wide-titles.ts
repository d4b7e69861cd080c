import type { Competitor } from '@/api/models/events';
import { MarketLink } from '@/core/wire';
import { translate } from '@/localization/translator';
import type { GridProps } from '../../vocabulary/template-types';
import { type ChangeGrid, widen } from './wide-grids';

type GetFirstSide<Market> = (outcomes: GridProps<Market>['probabilities'], market: Market) => MarketLink;

const SIDES: Partial<Record<MarketLink, [string, string]>> = {
  [MarketLink.TotalOver]: ['over', 'under'],
  [MarketLink.TotalUnder]: ['under', 'over'],
  [MarketLink.Yes]: ['yes', 'no'],
  [MarketLink.No]: ['no', 'yes'],
};

/**
 * @kept Not used by this app. Written for wide screens. Writes "over" and "under" (or "yes" and "no") above the columns
 * instead of on each button.
 */
export const withSides =
  <Market>(getFirstSide: GetFirstSide<Market>): ChangeGrid<Market> =>
  ({ title = '', isPlain, ...grid }) => {
    const sides = SIDES[getFirstSide(grid.probabilities, grid.categoryMarket)];
    return {
      ...grid,
      columns: ['label', 'odd', 'odd'],
      title: [title, isPlain || !sides ? [] : sides.map((side) => translate(side))].flat(2),
    };
  };

const joinNames = (competitors: Competitor[]) => competitors.map(({ name }) => name).join(',');

/** Writes the competitors' names above the columns of a handicap table. */
export const withCompetitors =
  <Market>(getFirstSide: GetFirstSide<Market>): ChangeGrid<Market> =>
  ({ title = '', isMobile, isPlain, ...grid }) => {
    const { homeCompetitors, awayCompetitors } = grid.competitors;
    const sides = [joinNames(homeCompetitors), joinNames(awayCompetitors)];
    if (getFirstSide(grid.probabilities, grid.categoryMarket) === MarketLink.HandicapAway) sides.reverse();
    const names = sides.flatMap((side) => [side, '']);
    return widen({ ...grid, title: [[title].flat(2), isMobile && !isPlain ? names : []] });
  };
