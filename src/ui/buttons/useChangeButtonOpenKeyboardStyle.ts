import { autorun } from 'mobx';
import { useEffect } from 'react';
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';

const motion = { duration: 100, easing: Easing.linear };

/**
 * Returns an animated style for the button at the end of a form: while the keyboard is open, the button fills the width
 * of the screen. Usage: `<Animated.View style={style}><Button animated borderRadius={style} /></Animated.View>`.
 *
 * With `hasSpaceBelow`, the style also has a space below the button, which disappears while the keyboard is open. Only
 * use it for the view around the button.
 */
export const useChangeButtonOpenKeyboardStyle = (hasSpaceBelow = false) => {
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
    // Browsers don't animate `paddingHorizontal`, so set both sides.
    return {
      borderRadius: interpolate(progress.value, [0, 1], [16, 0]),
      paddingLeft: space,
      paddingRight: space,
      ...(hasSpaceBelow && { paddingBottom: space }),
    };
  });
};
