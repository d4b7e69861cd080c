export { isOver } from './calendar/fates';
export { locales, reference } from './reference';
export type * from './types';
export { createWorld } from './world';
