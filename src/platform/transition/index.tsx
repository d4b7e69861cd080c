import Animated from 'react-native-reanimated';
import { limitLines, narrowTextLimit, textLimit } from '@/platform/text';
import type { TransitionTextProps, TransitionViewProps } from './types';

export type { TransitionViewProps } from './types';

export const TransitionView = ({ style, duration = 0, easing = 'ease-out' }: TransitionViewProps) => (
  <Animated.View
    style={[
      style,
      {
        transitionProperty: 'backgroundColor',
        transitionDuration: duration,
        transitionTimingFunction: easing,
      },
    ]}
  />
);

export const TransitionText = ({
  style,
  duration = 0,
  easing = 'ease-out',
  isNarrow = false,
  children,
}: TransitionTextProps) => {
  const limit = isNarrow ? narrowTextLimit : textLimit;
  return (
    <Animated.Text
      {...limit}
      numberOfLines={1}
      style={[
        limitLines(style, limit.maxFontSizeMultiplier),
        { transitionProperty: 'color', transitionDuration: duration, transitionTimingFunction: easing },
      ]}
    >
      {children}
    </Animated.Text>
  );
};
