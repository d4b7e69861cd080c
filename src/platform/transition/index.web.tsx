import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';
import type { TransitionTextProps, TransitionViewProps } from './types';

export type { TransitionViewProps } from './types';

const transitions: Record<string, object> = {};

/**
 * Returns a style for a CSS transition. The library that phones need for this would slow down lists of odds. Equal
 * transitions share one style for the same reason.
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
