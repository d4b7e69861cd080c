import { ESportsCounterType } from '../counters/counter-types';

/** @kept The menus of the sport tab. */
export const ESportsMenuTabTypes = {
  LINE: 'line',
  LIVE: 'live',
  FAVORITES: 'favorites',
  CALENDAR: 'calendar',
} as const;
export type ESportsMenuTabTypes = (typeof ESportsMenuTabTypes)[keyof typeof ESportsMenuTabTypes];

/** @kept Those whose cards have a market of their own. */
export const ESportsMenuTypes = { Line: 'line', Live: 'live', Favorites: 'favorites' } as const;

const COUNTER_TYPES: Partial<Record<ESportsMenuTabTypes, ESportsCounterType>> = {
  line: ESportsCounterType.LINE,
  live: ESportsCounterType.LIVE,
  calendar: ESportsCounterType.LIVE,
};

/** @kept By which counters a menu lists its sports; favourites aren't counted. */
export const getMenuTabSportsCounterType = (tab: ESportsMenuTabTypes) => COUNTER_TYPES[tab];
