import type { ViewProps } from 'react-native';

/** Does nothing on phones, which have no mouse wheel. */
export const onWheel = (_move: (distance: number) => void): ViewProps => ({});
