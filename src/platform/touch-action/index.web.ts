import type { ViewStyle } from 'react-native';

const vertical: object = { touchAction: 'pan-y' };
const horizontal: object = { touchAction: 'pan-x' };

export const verticalScrollOnly: ViewStyle = vertical;
export const horizontalScrollOnly: ViewStyle = horizontal;
