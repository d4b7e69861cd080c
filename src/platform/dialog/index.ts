import { AccessibilityInfo, BackHandler, type HostInstance, Platform } from 'react-native';

/** Does nothing on phones, where the navigation library closes screens by the system's back button. */
export const onEscape = (_close: () => void) => () => {};

/**
 * Call this while a dialog covers the screen. The system's back button, or Escape in a browser, then closes the latest
 * dialog. Browsers also keep the focus inside the view. Returns a function to call when the dialog closes.
 */
export const focusDialog = (view: unknown, close: () => void) => {
  // Without this event, VoiceOver stays on the content that the dialog covers.
  if (view && Platform.OS === 'ios') AccessibilityInfo.sendAccessibilityEvent(view as HostInstance, 'focus');
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
};
