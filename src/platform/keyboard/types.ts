import type { TextInput } from 'react-native';

/**
 * Calls the listener when the keyboard moves, with the height that it covers (0 if hidden) and the height that has
 * scrolled out of view above. `getBarHeight` returns the height of the system's bar at the bottom.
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
