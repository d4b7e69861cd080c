import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';
import type { TransitionTextProps, TransitionViewProps } from './types';

export type { TransitionViewProps } from './types';

const transitions: Record<string, object> = {};

/**
 * Returns a CSS transition for a colour, because `react-native-reanimated` would slow down lists of odds in browsers.
 * Equal transitions share one style, which is also faster.
 */
const getTransition = (property: string, duration = 0, easing = 'ease-out') => {
  if (!duration) return null;
  const transition = `${property} ${duration}ms ${easing}`;
  transitions[transition] ??= StyleSheet.create({ style: { transition } as object }).style;
  return transitions[transition];
};

export const TransitionView = ({ style, duration, easing }: TransitionViewProps) => (
  <View style={[style, getTransition('background-color', duration, easing)]} />
);

export const TransitionText = ({ style, duration, easing, children }: TransitionTextProps) => (
  <Text numberOfLines={1} style={[style, getTransition('color', duration, easing)]}>
    {children}
  </Text>
);
