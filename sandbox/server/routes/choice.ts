import type { Choice } from '../../world';
import { isObject } from '../body';
import { invalidRequest } from '../errors';

/** Reads an outcome that is named by its event, type and parameters. */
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
