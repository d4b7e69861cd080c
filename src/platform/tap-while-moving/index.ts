import type { ViewProps } from 'react-native';

/**
 * Properties for content that the app moves by an animation. A tap during the movement stops the content, and must not
 * press the control under the finger.
 */
export const catchTapWhileMoving = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
});
