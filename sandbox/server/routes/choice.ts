import type { Choice } from '../../world';
import { isObject } from '../body';
import { invalidRequest } from '../errors';

/**
 * Reads an outcome from a request. It is described by the id of the match, the outcome's type, such as "total over",
 * and parameters, such as 2.5.
 */
export function readChoice(value: unknown): Choice {
  if (isObject(value)) {
    const { eventId, outcomeTypeId, parameters = [] } = value;
    if (typeof eventId === 'number' && typeof outcomeTypeId === 'number' && Array.isArray(parameters)) {
      const named = parameters.filter(isObject);
      return {
        eventId,
        outcomeTypeId,
        parameters: named.map(({ type, value: text }) => ({ type: String(type), value: String(text) })),
      };
    }
  }
  throw invalidRequest('An outcome is named by eventId, outcomeTypeId and parameters');
}
