import type { VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';
import { getFirstColumnInfo, getFirstColumnMarketLink } from '../rows/market-order';
import {
  G2TemplateMobileNew,
  H2TemplateMobileNew,
  K1TemplateMobileNew,
  K2TemplateMobileNew,
  K3TemplateMobileNew,
  LG2TemplateMobileNew,
  LH2TemplateMobileNew,
  LK2TemplateMobileNew,
  LK3TemplateMobileNew,
  SK2TemplateMobileNew,
  SK3TemplateMobileNew,
} from '../templates';
import { widen, widenK2, widenK3, withChangedGrids } from './wide-grids';
import { withCompetitors, withSides } from './wide-titles';

// The layouts of betting markets on wide screens. The names of outcomes are beside or above the odds buttons instead of
// on them.

const sides = withSides(getFirstColumnMarketLink);
const competitors = withCompetitors<VirtualMarketInfo>(
  (outcomes, market) => getFirstColumnInfo(outcomes, market).marketLink,
);

/**
 * @kept Not used by this app, but by other apps that share this code and have wide screens. Shows each outcome of a
 * market in a row of its own, with its name beside the odds button.
 */
export const K1TemplateNew = withChangedGrids(K1TemplateMobileNew, widen);
export const K2TemplateNew = withChangedGrids(K2TemplateMobileNew, widenK2);
export const K3TemplateNew = withChangedGrids(K3TemplateMobileNew, widenK3);
export const SK2TemplateNew = withChangedGrids(SK2TemplateMobileNew, widen);
export const SK3TemplateNew = withChangedGrids(SK3TemplateMobileNew, widen);
export const G2TemplateNew = withChangedGrids(G2TemplateMobileNew, sides);
export const H2TemplateNew = withChangedGrids(H2TemplateMobileNew, competitors);
export const LK2TemplateNew = withChangedGrids(LK2TemplateMobileNew, widen);
export const LK3TemplateNew = withChangedGrids(LK3TemplateMobileNew, widen);
export const LG2TemplateNew = withChangedGrids(LG2TemplateMobileNew, sides);
export const LH2TemplateNew = withChangedGrids(LH2TemplateMobileNew, competitors);
