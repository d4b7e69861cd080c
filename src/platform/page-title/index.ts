import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Shows the title of the visible page in the title of the browser's window. Phones have no such title. */
export const showWindowTitle = (_title: string) => {};

/** Moves the focus of screen readers to the title of a page that has just opened, so that they read it. */
export const focusPageTitle = (title: unknown) => {
  // Move VoiceOver, the screen reader of iPhones, to the title. Otherwise, it would stay on the button that has opened
  // the page.
  if (title && Platform.OS === 'ios')
    AccessibilityInfo.sendAccessibilityEvent(title as HostInstance, 'focus');
};
