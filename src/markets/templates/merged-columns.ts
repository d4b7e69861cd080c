import { Dimensions } from 'react-native';
import { ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';

/** One of so many cells side by side, with the page's edges and the gaps left free. */
const shareWidth = (columns: number) => ({
  width: (Dimensions.get('window').width - 32 - 4 * (columns - 1)) / columns,
});

/** @kept The cells of each layout whose columns share the width of the screen. */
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

/** @kept Whether the columns of the layout share the width of the screen. */
export const useMergedColumns = (templateId: string) => MERGED_COLUMNS_TEMPLATES.includes(templateId);

const { ExactGoals, GoalsRange, TimeRange, WinningMargin } = ParameterType;
const NAMING_PARAMETERS: ParameterType[] = [GoalsRange, ExactGoals, TimeRange];

/** @kept What stands above a column, after one of its outcomes. */
export const useTitleMergedColumns = ({ outcomeTypeData, parameters = [] }: EventProbabilityOutcome) => {
  const { name } = outcomeTypeData;
  const margin = parameters.find(({ type }) => type === WinningMargin);
  if (margin) return `${name} ${margin.value}`;
  return name.trim() ? name : parameters.find(({ type }) => NAMING_PARAMETERS.includes(type))?.value;
};
