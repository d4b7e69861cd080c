import type { EventOutcomes } from '../vocabulary/outcome-types';

/** Stands for the outcomes of an event for which none were computed yet; readers know it by identity. */
export const EMPTY_OUTCOMES: EventOutcomes = { categories: [], markets: {} };
