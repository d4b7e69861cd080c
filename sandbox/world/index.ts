export { isOver } from './calendar/fates';
export { locales, reference } from './reference';
export { TOP_TAG_ID } from './reference/tags';
export type * from './types';
export { createWorld } from './world';
