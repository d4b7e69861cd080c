export type * from './bets';
export type * from './events';
export type * from './names';
export type * from './odds';
export type * from './people';
export type * from './reference';
export type * from './world';
