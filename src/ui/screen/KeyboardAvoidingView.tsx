import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * Keeps its content above the keyboard. Only use it in a `ScreenContainer` with `hasBottomInset`, which adds space for
 * the phone's navigation bar. This component adds only the rest of the keyboard's height.
 */
export const KeyboardAvoidingView = observer(
  ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
    const { keyboardHeight, insets } = useInject(ILayoutServiceTid);
    const covered = Math.max(0, keyboardHeight - insets.bottom);
    const ASKeyboardSpace = useAnimatedStyle(
      () => ({ paddingBottom: withTiming(covered, defaultTiming) }),
      [covered],
    );
    return <Animated.View style={[{ flex: 1 }, style, ASKeyboardSpace]}>{children}</Animated.View>;
  },
);
