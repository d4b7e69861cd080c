import type { PropsWithChildren, RefObject } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type CaptureAreaProps = PropsWithChildren<{ area: RefObject<View | null>; style?: StyleProp<ViewStyle> }>;

/** The area that an image is taken of. Phones remove views without visible content, unless `collapsable` is false. */
export const CaptureArea = ({ area, style, children }: CaptureAreaProps) => (
  <View ref={area} collapsable={false} style={style}>
    {children}
  </View>
);
