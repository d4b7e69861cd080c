import { ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';

const MERGED_COLUMNS_TEMPLATES = [
  'K1Template',
  'K2Template',
  'H2Template',
  'LK2Template',
  'LH2Template',
  'SK2Template',
  'K3Template',
  'LK3Template',
  'SK3Template',
];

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
