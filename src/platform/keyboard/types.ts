/**
 * Tells how much of the screen the keyboard covers whenever that changes, 0 when it is gone, and how much of the page it
 * has moved out of sight above. `getBarHeight` gives what the system's bar takes at the lower edge.
 */
export type WatchKeyboard = (
  listener: (height: number, hiddenAbove?: number) => void,
  getBarHeight: () => number,
) => void;
