import type { ComponentProps, CSSProperties, SVGProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type * as Phone from 'react-native-svg';

// Use the browser's own SVG elements, because the SVG library that phones need would slow down the icons and the start
// of the app.
export const Ellipse = 'ellipse' as unknown as typeof Phone.Ellipse;
export const Line = 'line' as unknown as typeof Phone.Line;
export const LinearGradient = 'linearGradient' as unknown as typeof Phone.LinearGradient;
export const Path = 'path' as unknown as typeof Phone.Path;
export const RadialGradient = 'radialGradient' as unknown as typeof Phone.RadialGradient;
export const Stop = 'stop' as unknown as typeof Phone.Stop;

export const Svg = ({ testID, style, ...props }: ComponentProps<typeof Phone.Svg>) => (
  <svg
    {...(props as SVGProps<SVGSVGElement>)}
    data-testid={testID}
    style={StyleSheet.flatten(style as StyleProp<ViewStyle>) as CSSProperties}
  />
);
