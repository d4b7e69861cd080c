import { Gesture } from 'react-native-gesture-handler';
import {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClickOfDrag } from '@/platform/drag-end';
import { EOpacity } from '@/ui/header/top-bar-config';
import { useTokenSubTheme } from '@/ui/theme';
import { defaultTiming } from '@/ui/theme/motion';

const { easing } = defaultTiming;

/** A browser may draw the first frame for a time before the start: the panel doesn't sink then. */
export const risingTiming = {
  ...defaultTiming,
  easing: (progress: number) => {
    'worklet';
    return easing(Math.max(0, progress));
  },
};

/** Let go further down than this, the panel closes. */
const CLOSING_DISTANCE = 50;

/**
 * `bottom` is where the panel's lower edge is: 0 when it is open, minus its height when it is hidden.
 * The veil darkens with the panel, but not below `leastVeil` (from 0 to 1).
 */
export const useAnimatedStylesBottomPanel = (
  bottom: SharedValue<number>,
  panelHeight: SharedValue<number>,
  leastVeil: SharedValue<number>,
) => {
  const { BottomOpacity } = useTokenSubTheme();
  const ASContainer = useAnimatedStyle(() => {
    const shown = panelHeight.value && interpolate(bottom.value, [-panelHeight.value, 0], [0, 1]);
    const veil = Math.max(shown, leastVeil.value);
    return { backgroundColor: interpolateColor(veil, [0, 1], [EOpacity.Initial, BottomOpacity]) };
  });
  const ASPanel = useAnimatedStyle(() => ({ transform: [{ translateY: -bottom.value }] }));
  return { ASContainer, ASPanel };
};

/** The panel follows the finger down, never above its open place. */
export const useBottomPanelPanHandler = (
  bottom: SharedValue<number>,
  closePanel: () => void,
  preventClose: boolean,
) => {
  const bottomAtStart = useSharedValue(0);
  // Later than a list in the panel, which takes what scrolls it: Android would never let it begin after this.
  return Gesture.Pan()
    .enabled(!preventClose)
    .activeOffsetY(15)
    .onStart(() => {
      bottomAtStart.value = bottom.value;
    })
    .onUpdate(({ translationY }) => {
      bottom.value = Math.min(0, bottomAtStart.value - translationY);
    })
    .onEnd(() => {
      scheduleOnRN(dropClickOfDrag);
      if (bottom.value < -CLOSING_DISTANCE) scheduleOnRN(closePanel);
      else bottom.value = withTiming(0, defaultTiming);
    });
};
