import { Keyboard, Platform } from 'react-native';

/** Only iOS tells beforehand, so that what moves with the keyboard starts with it. */
const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Tells the height of the keyboard on the screen whenever it changes, 0 when it is gone. */
export const watchKeyboard = (listener: (height: number) => void) => {
  Keyboard.addListener(shown, ({ endCoordinates }) => listener(endCoordinates.height));
  Keyboard.addListener(hidden, () => listener(0));
};
