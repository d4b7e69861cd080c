import { BackHandler } from 'react-native';

/**
 * For as long as something lies over the screen: the system's way back closes it, the latest one first.
 * In a browser that is the Escape key, and the focus stays inside the view. Returns what ends it.
 */
export const attendDialog = (_view: unknown, close: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
};
