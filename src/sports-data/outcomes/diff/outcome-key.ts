import type { EventProbability } from '@/api/models/odds';

/** Tells an outcome from the others of its market. Parameters stay in the server's order. */
export const getOutcomeKey = ({
  outcomeTypeId,
  parameters,
}: Pick<EventProbability, 'outcomeTypeId' | 'parameters'>): string => {
  let key = String(outcomeTypeId);
  for (const { type, value } of parameters ?? []) key += `:${type}:${value}`;
  return key;
};
