import { ESportsCounterType } from '../counters/counter-types';

/**
 * @kept Not used by this app, but by other apps that share this code and have a tab for all sports. Lists the menus in
 * that tab.
 */
export const ESportsMenuTabTypes = {
  LINE: 'line',
  LIVE: 'live',
  FAVORITES: 'favorites',
  CALENDAR: 'calendar',
} as const;
export type ESportsMenuTabTypes = (typeof ESportsMenuTabTypes)[keyof typeof ESportsMenuTabTypes];

/**
 * @kept Not used by this app, but by other apps that share this code and have a tab for all sports. Lists the menus in
 * which the user can select a market for the cards.
 */
export const ESportsMenuTypes = { Line: 'line', Live: 'live', Favorites: 'favorites' } as const;

const COUNTER_TYPES: Partial<Record<ESportsMenuTabTypes, ESportsCounterType>> = {
  line: ESportsCounterType.LINE,
  live: ESportsCounterType.LIVE,
  calendar: ESportsCounterType.LIVE,
};

/**
 * @kept Not used by this app, but by other apps that share this code and have a tab for all sports. Returns whether a
 * menu shows the number of live or of pre-match events beside each sport. Returns undefined for the favourites, because
 * that menu shows no numbers.
 */
export const getMenuTabSportsCounterType = (tab: ESportsMenuTabTypes) => COUNTER_TYPES[tab];
