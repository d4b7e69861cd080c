import { ESportsCounterType } from '../counters/counter-types';

/**
 * @kept Not used by this app, but by other apps that share this code. They have a screen with these four lists of
 * events.
 */
export const ESportsMenuTabTypes = {
  LINE: 'line',
  LIVE: 'live',
  FAVORITES: 'favorites',
  CALENDAR: 'calendar',
} as const;
export type ESportsMenuTabTypes = (typeof ESportsMenuTabTypes)[keyof typeof ESportsMenuTabTypes];

/**
 * @kept Not used by this app, but by other apps that share this code. These are the lists of events in which the user
 * can select a market, such as "Total", to see its odds.
 */
export const ESportsMenuTypes = { Line: 'line', Live: 'live', Favorites: 'favorites' } as const;

const COUNTER_TYPES: Partial<Record<ESportsMenuTabTypes, ESportsCounterType>> = {
  line: ESportsCounterType.LINE,
  live: ESportsCounterType.LIVE,
  calendar: ESportsCounterType.LIVE,
};

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether a list shows the number of live
 * or of upcoming events beside each sport. Returns undefined for the list of favourite events, which shows no numbers.
 */
export const getMenuTabSportsCounterType = (tab: ESportsMenuTabTypes) => COUNTER_TYPES[tab];
