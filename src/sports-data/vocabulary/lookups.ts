import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import { type MainOutcomeTypeKey, MainOutcomeTypes } from './main-outcome-types';

/**
 * Returns the key under which the store keeps the outcomes of a market, if the flag `NEW_OUTCOMES_STRUCT_ENABLED` is
 * off. The page of an event can show a market in several places, so the key also contains the id of the place
 * (`categoryMarketInfoId`).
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

/** Returns the id of an outcome type that event lists show, such as W1 (home win). */
export const getMainOutcomeTypeId = (
  mainOutcomeTypes?: Record<string, number>,
  mainOutcomeType?: MainOutcomeTypeKey,
) => mainOutcomeType && mainOutcomeTypes?.[MainOutcomeTypes[mainOutcomeType]];

/** Returns one of the outcomes that event lists show, such as W1 (home win), together with its odd. */
export const getMainOutcomeProbability = <Probability>({
  probs,
  mainOutcomeTypes,
  mainOutcomeType,
}: {
  probs: Record<string, Probability>;
  /**
   * The ids of the outcome types that event lists show, by their codes. For example, "П1" is the code of a home win.
   */
  mainOutcomeTypes?: Record<string, number>;
  mainOutcomeType?: MainOutcomeTypeKey;
}): Probability | undefined => {
  const id = getMainOutcomeTypeId(mainOutcomeTypes, mainOutcomeType);
  return id ? probs[id] : undefined;
};
