import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const watch = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const readIsHidden = () => AppState.currentState === 'background';

/** Whether the user sees nothing of the app: another one is open, say, or another tab of the browser. */
export const useIsHidden = () => useSyncExternalStore(watch, readIsHidden);
