import { View } from 'react-native';
import { Text } from '@/platform/text';
import type { TransitionTextProps, TransitionViewProps } from './types';

export type { TransitionViewProps } from './types';

/** Browsers do it by themselves. The library that phones need for it makes a list of odds slower to draw. */
const getTransition = (property: string, duration = 0, easing = 'ease-out'): object | null =>
  duration
    ? {
        transitionProperty: property,
        transitionDuration: `${duration}ms`,
        transitionTimingFunction: easing,
      }
    : null;

export const TransitionView = ({ style, duration, easing }: TransitionViewProps) => (
  <View style={[style, getTransition('background-color', duration, easing)]} />
);

export const TransitionText = ({ style, duration, easing, children }: TransitionTextProps) => (
  <Text numberOfLines={1} style={[style, getTransition('color', duration, easing)]}>
    {children}
  </Text>
);
