import type { SidewaysList } from './types';

/**
 * In browsers, lets users scroll a horizontal list with the mouse. Does nothing on phones, because users scroll with a
 * finger.
 */
export const useSidewaysScroll = (_list: SidewaysList) => {};
