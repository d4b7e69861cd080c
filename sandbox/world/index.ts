export * from './types';
export { createWorld } from './world';
