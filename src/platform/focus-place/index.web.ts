import type { ViewStyle } from 'react-native';

const style: object = { scrollPaddingTop: '50%' };

export const focusInLowerHalf: ViewStyle = style;
