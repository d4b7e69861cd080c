import { Keyboard, Platform } from 'react-native';
import type { CloseKeyboard, FocusField, ListTouches, WatchKeyboard } from './types';

/**
 * Use the events that arrive before the keyboard moves, so that the app can move along with it. Only iOS has these
 * events.
 */
const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Android reports the height of the keyboard without the navigation bar below it. */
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

/** On computers, a field may get the focus as soon as its page opens, because no on-screen keyboard appears. */
export const isComputer = () => false;

export const closeKeyboard: CloseKeyboard = () => Keyboard.dismiss();

/** If a finger has moved farther than this over a list, the user wants to scroll. */
const DRAG_DISTANCE = 10;

let touchedAt = 0;

/**
 * Android doesn't call `onScrollBeginDrag` if all rows fit into the list, although the keyboard may cover the last ones.
 * So watch the finger itself.
 */
export const closeKeyboardOnDrag: ListTouches =
  Platform.OS === 'android'
    ? {
        onTouchStart: ({ nativeEvent }) => {
          touchedAt = nativeEvent.pageY;
        },
        onTouchMove: ({ nativeEvent }) => {
          if (Math.abs(nativeEvent.pageY - touchedAt) > DRAG_DISTANCE) Keyboard.dismiss();
        },
      }
    : {};
