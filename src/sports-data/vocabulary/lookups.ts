import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import { type MainOutcomeTypeKey, MainOutcomeTypes } from './main-outcome-types';

/**
 * Returns the key under which a market is stored if the flag `NEW_OUTCOMES_STRUCT_ENABLED` is off. For a part of a
 * market ("virtual market"), `categoryMarketInfoId` is the id of this part.
 */
export const getEventProbabilityByMarketKey = ({
  marketId,
  categoryMarketInfoId,
}: {
  marketId: number;
  categoryMarketInfoId: number;
}) => `M${marketId}---C${categoryMarketInfoId}`;

export const getProbabilityParameterValue = ({ parameters }: EventProbability) =>
  parameters?.find(({ type }) => type === ParameterType.Value);

/** Returns the outcome type id of a main outcome, such as W1. */
export const getMainOutcomeTypeId = (
  mainOutcomeTypes?: Record<string, number>,
  mainOutcomeType?: MainOutcomeTypeKey,
) => mainOutcomeType && mainOutcomeTypes?.[MainOutcomeTypes[mainOutcomeType]];

/** Returns an event's odd for a main outcome, such as W1. */
export const getMainOutcomeProbability = <Probability>({
  probs,
  mainOutcomeTypes,
  mainOutcomeType,
}: {
  probs: Record<string, Probability>;
  /** Outcome type ids by the code of their main outcome, such as W1. */
  mainOutcomeTypes?: Record<string, number>;
  mainOutcomeType?: MainOutcomeTypeKey;
}): Probability | undefined => {
  const id = getMainOutcomeTypeId(mainOutcomeTypes, mainOutcomeType);
  return id ? probs[id] : undefined;
};
