import type { ViewStyle } from 'react-native';

const style: object = { touchAction: 'pan-y' };

export const verticalScrollOnly: ViewStyle = style;
