import type { SidewaysList } from './types';

/** For a row that scrolls sideways: a finger moves it anyway, and phones have no mouse. */
export const useMouseScroll = (_list: SidewaysList) => {};
