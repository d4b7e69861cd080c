import { Dimensions } from 'react-native';
import { ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';

/** Width of one of `columns` equal cells, without the page's margins and the gaps between cells. */
const shareWidth = (columns: number) => ({
  width: (Dimensions.get('window').width - 32 - 4 * (columns - 1)) / columns,
});

/**
 * @kept Not used by this app, but by other apps that share this code and draw several markets in one table. The width
 * of an odds button, by the id of the component that draws the market. Contains only components that draw columns of
 * equal width.
 */
export const getOutcomeOddStyle: Partial<Record<string, { width: number }>> = {
  K1Template: shareWidth(1),
  K2Template: shareWidth(2),
  H2Template: shareWidth(2),
  LK2Template: shareWidth(2),
  LH2Template: shareWidth(2),
  SK2Template: shareWidth(2),
  K3Template: shareWidth(3),
  LK3Template: shareWidth(3),
  SK3Template: shareWidth(3),
};

const MERGED_COLUMNS_TEMPLATES = Object.keys(getOutcomeOddStyle);

/**
 * @kept Not used by this app, but by other apps that share this code and draw several markets in one table. Returns
 * whether the component with this id draws a market in columns of equal width.
 */
export const useMergedColumns = (templateId: string) => MERGED_COLUMNS_TEMPLATES.includes(templateId);

const { ExactGoals, GoalsRange, TimeRange, WinningMargin } = ParameterType;
const NAMING_PARAMETERS: ParameterType[] = [GoalsRange, ExactGoals, TimeRange];

/**
 * @kept Not used by this app, but by other apps that share this code and draw several markets in one table. Returns the
 * title of a column, given one of its outcomes.
 */
export const useTitleMergedColumns = ({ outcomeTypeData, parameters = [] }: EventProbabilityOutcome) => {
  const { name } = outcomeTypeData;
  const margin = parameters.find(({ type }) => type === WinningMargin);
  if (margin) return `${name} ${margin.value}`;
  return name.trim() ? name : parameters.find(({ type }) => NAMING_PARAMETERS.includes(type))?.value;
};
