import type { SidewaysList } from './types';

/** For a row that scrolls sideways: a finger moves it anyway, and phones have neither mouse nor focus. */
export const useSidewaysScroll = (_list: SidewaysList) => {};
