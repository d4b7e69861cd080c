import type { TextInput } from 'react-native';

/**
 * Calls the listener when the on-screen keyboard moves. `height` is the height that the keyboard covers, or 0 if it is
 * hidden. `hiddenAbove` is the height that a browser has scrolled out of view at the top. `getBarHeight` returns the
 * height of the phone's navigation bar.
 */
export type WatchKeyboard = (
  listener: (height: number, hiddenAbove?: number) => void,
  getBarHeight: () => number,
) => void;

/**
 * Focuses a field and shows the keyboard. The Back button of Android hides the keyboard but leaves the focus in the
 * field, and then only a new focus shows it again.
 */
export type FocusField = (field: TextInput | null | undefined) => void;
