import { AccessibilityInfo, BackHandler, type HostInstance, Platform } from 'react-native';

/**
 * For as long as something lies over the screen: the system's way back closes it, the latest one first.
 * In a browser that is the Escape key, and the focus stays inside the view. Returns what ends it.
 */
export const attendDialog = (view: unknown, close: () => void) => {
  // VoiceOver would stay at what is covered now.
  if (view && Platform.OS === 'ios') AccessibilityInfo.sendAccessibilityEvent(view as HostInstance, 'focus');
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
};
