import type { EventOutcomes } from '../vocabulary/outcome-types';

/** The outcomes of an event until its odds have loaded. */
export const EMPTY_OUTCOMES: EventOutcomes = { categories: [], markets: {} };
