import type { FunctionComponent } from 'react';
import type { CategoryMarketInfo } from '@/api/models/markets';
import { MarketLink, OrderDirection } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { ColumnKind, TemplateProps } from '../../vocabulary/template-types';
import { isInMarketLink, listToMatrix, namedCell } from '../rows/cells';
import { TOTALS } from '../rows/market-order';
import { getG2RowsMobile, getH2RowsMobile, groupByValue, groupByValueG2 } from '../rows/pair-rows';
import { EScoreGroup, getScoreColumns, getSKRowsMobile } from '../rows/score-rows';
import { widen, widenK2, widenK3, withChangedGrids } from '../unused-wide/wide-grids';
import { withCompetitors, withSides } from '../unused-wide/wide-titles';
import { sortProbabilitiesByParamValue } from './older-combinations';
import { type LayOut, olderTemplate } from './older-template';

const { HandicapHome, TotalOver, Yes } = MarketLink;
const { HOME, DRAW, AWAY } = EScoreGroup;

const buttons = (count: number) => Array<ColumnKind>(count).fill('market');

const list = (size: number, order = (outcomes: EventProbabilityOutcome[]) => outcomes) =>
  olderTemplate(buttons(size), (outcomes) => listToMatrix(order(outcomes).map(namedCell), size));

const scores = (size: number, groups: EScoreGroup[]) =>
  olderTemplate(buttons(size), (outcomes, getText) =>
    getSKRowsMobile(getScoreColumns(outcomes, { groups, anyOtherTitle: getText('anyOther') })),
  );

const getFirstSide = (outcomes: EventProbabilityOutcome[]) =>
  isInMarketLink(outcomes, TOTALS) ? TotalOver : Yes;

const layOutSides: LayOut = (outcomes, getText) =>
  getG2RowsMobile(groupByValueG2(outcomes, getFirstSide(outcomes)), OrderDirection.Asc, getText);

const layOutHandicaps: LayOut = (outcomes) =>
  getH2RowsMobile(groupByValue(outcomes, HandicapHome, true), OrderDirection.Asc);

type Older<Props = object> = FunctionComponent<TemplateProps<CategoryMarketInfo> & Props>;

const withTitle =
  (Template: Older): Older =>
  (props) => <Template title={props.categoryMarket.title} {...props} />;

/**
 * @kept Components that show the odds of a market as a table, for servers that send markets in an older format. For
 * example, `K2` has two columns. Names without "Mobile" are for wide screens.
 */
export const K1TemplateMobile = list(1);
export const K2TemplateMobile = list(2, sortProbabilitiesByParamValue);
export const K3TemplateMobile = list(3, sortProbabilitiesByParamValue);
export const SK2TemplateMobile = withTitle(scores(2, []));
export const SK3TemplateMobile = withTitle(scores(3, [HOME, DRAW, AWAY]));
export const G2TemplateMobile = olderTemplate(['label', 'market', 'market'], layOutSides);
export const H2TemplateMobile = olderTemplate(buttons(2), layOutHandicaps);
export const LK2TemplateMobile = withTitle(K2TemplateMobile);
export const LK3TemplateMobile = withTitle(K3TemplateMobile);
export const LG2TemplateMobile = withTitle(G2TemplateMobile);
export const LH2TemplateMobile = withTitle(H2TemplateMobile);

const sides = withSides<CategoryMarketInfo>(getFirstSide);
const competitors = withCompetitors<CategoryMarketInfo>(() => HandicapHome);

export const K1Template = withChangedGrids(K1TemplateMobile, widen);
export const K2Template = withChangedGrids(K2TemplateMobile, widenK2);
export const K3Template = withChangedGrids(list(3), widenK3);
export const SK2Template = withChangedGrids(SK2TemplateMobile, widen);
export const SK3Template = withChangedGrids(SK3TemplateMobile, widen);
export const G2Template = withChangedGrids(G2TemplateMobile, sides);
export const H2Template = withChangedGrids(H2TemplateMobile, competitors);
export const LK2Template = withChangedGrids(LK2TemplateMobile, widen);
export const LK3Template = withChangedGrids(LK3TemplateMobile, widen);
export const LG2Template = withChangedGrids(LG2TemplateMobile, sides);
export const LH2Template = withChangedGrids(LH2TemplateMobile, competitors);
