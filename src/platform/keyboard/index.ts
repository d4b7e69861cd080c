import { Keyboard, Platform } from 'react-native';
import type { FocusField, WatchKeyboard } from './types';

/** Only iOS tells beforehand, so that what moves with the keyboard starts with it. */
const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Android measures from the upper edge of the system's bar, which lies under the keyboard. */
const isWithoutBar = Platform.OS === 'android';

export const watchKeyboard: WatchKeyboard = (listener, getBarHeight) => {
  Keyboard.addListener(shown, ({ endCoordinates: { height } }) =>
    listener(isWithoutBar ? height + getBarHeight() : height),
  );
  Keyboard.addListener(hidden, () => listener(0));
};

export const focusField: FocusField = (field) => {
  if (field?.isFocused() && !Keyboard.isVisible()) field.blur();
  field?.focus();
};
