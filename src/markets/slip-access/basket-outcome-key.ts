import type { OutcomeIdentifier } from '@/api/models/basket';

interface KeyedOutcome {
  event: { id: number };
  probability: Pick<OutcomeIdentifier, 'outcomeTypeId'> & Partial<Pick<OutcomeIdentifier, 'parameters'>>;
}

const compareTypes = ({ type }: { type: string }, other: { type: string }) => {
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
