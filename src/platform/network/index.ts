import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';

/** A device that can't tell is taken as connected: then requests show how it is. */
const isConnected = (state: NetworkState) => state.isConnected !== false;

/** Asks the device alone. An outside address would never answer in a closed network. */
export const readIsConnected = () =>
  getNetworkStateAsync()
    .then(isConnected)
    .catch(() => true);

/** How soon a device is asked again that has no connection for an app that has just returned. */
const UNTIL_NEXT_LOOK = 1000;

/**
 * Android takes the network from a hidden app to save power, and tells that it is lost. It doesn't tell when the app has
 * it back. So what happens behind the app's back counts for nothing, and on each return the device is asked.
 */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let nextLook: ReturnType<typeof setTimeout> | undefined;
  const isHidden = () => AppState.currentState === 'background';

  const look = async () => {
    const isThere = await readIsConnected();
    if (isHidden()) return;
    listener(isThere);
    clearTimeout(nextLook);
    if (!isThere) nextLook = setTimeout(look, UNTIL_NEXT_LOOK);
  };

  addNetworkStateListener((state) => {
    if (!isHidden()) listener(isConnected(state));
  });
  AppState.addEventListener('change', (state) => {
    clearTimeout(nextLook);
    if (state === 'active') void look();
  });
};
