import type { EventProbability, OutcomeParameter } from '@/api/models/odds';

interface KeyedOutcome {
  event: { id: number };
  probability: Pick<EventProbability, 'outcomeTypeId' | 'parameters'>;
}

const compareTypes = ({ type }: OutcomeParameter, other: OutcomeParameter) => {
  if (type === other.type) return 0;
  return type < other.type ? -1 : 1;
};

/** Identifies an outcome in the bet slip. Sorts the outcome's parameters, because servers send them in any order. */
export const getBasketOutcomeKey = ({ event, probability }: KeyedOutcome): string => {
  const parameters = [...(probability.parameters ?? [])]
    .sort(compareTypes)
    .map(({ type, value }) => `${type}-${value}`);
  return `E${event.id}---O${probability.outcomeTypeId}---P${parameters.join('-')}`;
};
