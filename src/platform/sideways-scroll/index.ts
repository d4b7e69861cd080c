import type { SidewaysList } from './types';

/** Does nothing on phones, because horizontal lists already follow the finger there. */
export const useSidewaysScroll = (_list: SidewaysList) => {};
