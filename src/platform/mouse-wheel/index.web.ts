import type { ViewProps } from 'react-native';

const LINE = 16;

/** Calls `move` when the user turns the mouse wheel over the element, with the distance to scroll down in points. */
export const onWheel = (move: (distance: number) => void): ViewProps => {
  const listener = {
    onWheel: ({ deltaY, deltaMode }: WheelEvent) =>
      move(deltaMode === WheelEvent.DOM_DELTA_LINE ? deltaY * LINE : deltaY),
  };
  return listener as ViewProps;
};
