import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import { type MainOutcomeTypeKey, MainOutcomeTypes } from './main-outcome-types';

/** The key under which the older computations store a market; for a virtual market the second id is its own. */
export const getEventProbabilityByMarketKey = ({
  marketId,
  categoryMarketInfoId,
}: {
  marketId: number;
  categoryMarketInfoId: number;
}) => `M${marketId}---C${categoryMarketInfoId}`;

export const getProbabilityParameterValue = ({ parameters }: EventProbability) =>
  parameters?.find(({ type }) => type === ParameterType.Value);

/** The outcome type of a main outcome, out of the ids by main outcome code. */
export const getMainOutcomeTypeId = (
  mainOutcomeTypes?: Record<string, number>,
  mainOutcomeType?: MainOutcomeTypeKey,
) => mainOutcomeType && mainOutcomeTypes?.[MainOutcomeTypes[mainOutcomeType]];

/** The event's odd for a main outcome, out of its odds by outcome type id. */
export const getMainOutcomeProbability = <Probability>({
  probs,
  mainOutcomeTypes,
  mainOutcomeType,
}: {
  probs: Record<string, Probability>;
  /** Outcome type ids by main outcome code. */
  mainOutcomeTypes?: Record<string, number>;
  mainOutcomeType?: MainOutcomeTypeKey;
}): Probability | undefined => {
  const id = getMainOutcomeTypeId(mainOutcomeTypes, mainOutcomeType);
  return id ? probs[id] : undefined;
};
