import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';
import type { TransitionTextProps, TransitionViewProps } from './types';

export type { TransitionViewProps } from './types';

const transitions: Record<string, object> = {};

/**
 * Browsers do it by themselves. The library that phones need for it makes a list of odds slower to draw, and so does a
 * style of its own for each of them.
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
