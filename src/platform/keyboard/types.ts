import type { TextInput } from 'react-native';

/**
 * Tells how much of the screen the keyboard covers whenever that changes, 0 when it is gone, and how much of the page it
 * has moved out of sight above. `getBarHeight` gives what the system's bar takes at the lower edge.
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
