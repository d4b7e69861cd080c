import { autorun } from 'mobx';
import { useEffect } from 'react';
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';

const motion = { duration: 100, easing: Easing.linear };

/**
 * For the button at the end of a form, which the keyboard makes a bar across the screen. Both take the style: the view
 * around it, and the button itself as `animated` and `borderRadius`.
 */
export const useChangeButtonOpenKeyboardStyle = () => {
  const layout = useInject(ILayoutServiceTid);
  const progress = useSharedValue(0);

  useEffect(
    () =>
      autorun(() => {
        progress.value = withTiming(layout.keyboardIsVisible ? 1 : 0, motion);
      }),
    [layout, progress],
  );

  return useAnimatedStyle(() => {
    const space = interpolate(progress.value, [0, 1], [12, 0]);
    // A browser doesn't animate `paddingHorizontal`.
    return {
      borderRadius: interpolate(progress.value, [0, 1], [16, 0]),
      paddingLeft: space,
      paddingRight: space,
    };
  });
};
