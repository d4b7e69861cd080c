import type { ViewProps } from 'react-native';

const LINE = 16;

/** For what a mouse wheel is turned over: how far it asks to scroll down, in points. */
export const onWheel = (move: (distance: number) => void): ViewProps => {
  const listener = {
    onWheel: ({ deltaY, deltaMode }: WheelEvent) =>
      move(deltaMode === WheelEvent.DOM_DELTA_LINE ? deltaY * LINE : deltaY),
  };
  return listener as ViewProps;
};
