import type { EventProbability } from '@/api/models/odds';

/** Returns a key that identifies an outcome within its market. */
export const getOutcomeKey = ({
  outcomeTypeId,
  parameters,
}: Pick<EventProbability, 'outcomeTypeId' | 'parameters'>): string => {
  let key = String(outcomeTypeId);
  for (const { type, value } of parameters ?? []) key += `:${type}:${value}`;
  return key;
};
