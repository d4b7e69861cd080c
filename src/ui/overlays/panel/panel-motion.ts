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
import { ignoreClickAfterDrag } from '@/platform/click-after-drag';
import { isAndroid } from '@/platform/operating-system';
import { EOpacity } from '@/ui/header/top-bar-config';
import { useTokenSubTheme } from '@/ui/theme';
import { defaultTiming } from '@/ui/theme/motion';

const { easing } = defaultTiming;

/**
 * The timing of the animation that opens the bottom panel. In browsers, its progress may be below 0 in the first frame.
 * Treat this as 0, because the panel would otherwise move down first.
 */
export const risingTiming = {
  ...defaultTiming,
  easing: (progress: number) => {
    'worklet';
    return easing(Math.max(0, progress));
  },
};

/** The panel at the bottom of the screen closes if the user drags it down further than this. */
const CLOSING_DISTANCE = 50;

/**
 * Returns the styles that move the panel and dim the screen behind it. `bottom` is the position of the panel's lower
 * edge: 0 when it is open, minus its height when it is hidden. `leastVeil` (0 to 1) is the minimum dimming.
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

/**
 * The panel moves only after the finger has moved down by this distance. Otherwise, a list in the panel couldn't scroll
 * on Android.
 */
const DRAG_START_DISTANCE = 15;
/**
 * On Android, panels that scroll need a longer distance, because Android reports movement only once per frame. A quick
 * flick would otherwise move the panel before the list notices it. Other panels keep the short distance: until the panel
 * moves, lifting the finger presses the button below it.
 */
const SCROLLING_DRAG_START_DISTANCE = 30;

/** Lets the user drag the bottom panel down to close it. */
export const useBottomPanelPanHandler = (
  bottom: SharedValue<number>,
  closePanel: () => void,
  preventClose: boolean,
  scrolls: boolean,
) => {
  const bottomAtStart = useSharedValue(0);
  return Gesture.Pan()
    .enabled(!preventClose)
    .activeOffsetY(isAndroid && scrolls ? SCROLLING_DRAG_START_DISTANCE : DRAG_START_DISTANCE)
    .onStart(() => {
      bottomAtStart.value = bottom.value;
    })
    .onUpdate(({ translationY }) => {
      bottom.value = Math.min(0, bottomAtStart.value - translationY);
    })
    .onEnd(() => {
      scheduleOnRN(ignoreClickAfterDrag);
      if (bottom.value < -CLOSING_DISTANCE) scheduleOnRN(closePanel);
      else bottom.value = withTiming(0, defaultTiming);
    });
};
