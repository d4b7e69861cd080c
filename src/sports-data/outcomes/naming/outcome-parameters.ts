import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import { scoreOf } from '../rules/parameter-texts';

type Parametrized = Pick<EventProbability, 'parameters'>;

export const getOutcomeParameterValue = ({
  eventProbability: { parameters },
  parameterType,
}: {
  eventProbability: Parametrized;
  parameterType: ParameterType;
}): string | undefined => parameters?.find(({ type }) => type === parameterType)?.value;

/** True if the outcome has a value for each type in `parameterTypes`, such as `HomeScore`. */
export const outcomeHasParams = (
  eventProbability: Parametrized,
  ...parameterTypes: ParameterType[]
): boolean =>
  parameterTypes.every((parameterType) => getOutcomeParameterValue({ eventProbability, parameterType }));

export const getScoreName = (eventProbability: Parametrized): string =>
  scoreOf(
    getOutcomeParameterValue({ eventProbability, parameterType: ParameterType.HomeScore }) ?? '',
    getOutcomeParameterValue({ eventProbability, parameterType: ParameterType.AwayScore }) ?? '',
  );
