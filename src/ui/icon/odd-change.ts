import { namesOf } from '@/core/utils/names-of';

/** Which way an odd went. The arrows take it as their `state`. */
export const EOddChange = namesOf('Increase', 'Decrease');
export type EOddChange = keyof typeof EOddChange;
