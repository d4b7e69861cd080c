import type { EventOutcomes } from '../vocabulary/outcome-types';

/**
 * The outcomes of an event before the first computation. Code compares with this object to find out whether outcomes
 * exist.
 */
export const EMPTY_OUTCOMES: EventOutcomes = { categories: [], markets: {} };
