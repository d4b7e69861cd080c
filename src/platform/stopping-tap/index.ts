import type { ViewProps } from 'react-native';

/** For what moves by an animation, not by the system's own scrolling: a touch that finds it moving presses nothing. */
export const onStoppingTap = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
});
