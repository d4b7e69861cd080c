import type { ScrollViewProps } from 'react-native';

/** For a list that draws ahead of what is in sight, and has nothing that moves along with it. */
export const calmScrolling: Pick<ScrollViewProps, 'scrollEventThrottle'> = {};
