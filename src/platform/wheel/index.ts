import type { ViewProps } from 'react-native';

/** Phones have no mouse wheel. */
export const onWheel = (_move: (distance: number) => void): ViewProps => ({});
