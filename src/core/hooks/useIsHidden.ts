import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const watch = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const readIsHidden = () => AppState.currentState === 'background';

/** Returns whether the user can't see the app, for example because another app or browser tab is open. */
export const useIsHidden = () => useSyncExternalStore(watch, readIsHidden);
