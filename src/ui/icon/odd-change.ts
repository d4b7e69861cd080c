import { namesOf } from '@/core/utils/names-of';

/** The direction in which an odd changed. Arrow icons take it as their `state`. */
export const EOddChange = namesOf('Increase', 'Decrease');
export type EOddChange = keyof typeof EOddChange;
