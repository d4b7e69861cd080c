import type { PropsWithChildren, RefObject } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type CaptureAreaProps = PropsWithChildren<{ area: RefObject<View | null>; style?: StyleProp<ViewStyle> }>;

/** Marks what a picture is taken of. Phones leave out views that draw nothing themselves, unless told not to. */
export const CaptureArea = ({ area, style, children }: CaptureAreaProps) => (
  <View ref={area} collapsable={false} style={style}>
    {children}
  </View>
);
