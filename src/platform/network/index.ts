import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';

/** A device that can't tell is taken as connected: then requests show how it is. */
const isConnected = (state: NetworkState) => state.isConnected !== false;

/** Asks the device alone. An outside address would never answer in a closed network. */
export const readIsConnected = () =>
  getNetworkStateAsync()
    .then(isConnected)
    .catch(() => true);

/** How soon a device is asked again that has no connection for an app that has just started or returned. */
const UNTIL_NEXT_LOOK = 1000;

/** So long after a return, what is told may still be of the time before. */
const AFTERMATH = 10_000;

/**
 * Android takes the network from a hidden app to save power, and tells that it is lost. It doesn't tell when the app has
 * it back. So what happens behind the app's back counts for nothing, and the device is asked after each start and return.
 */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let nextLook: ReturnType<typeof setTimeout> | undefined;
  let returnedAt = Date.now();
  const isHidden = () => AppState.currentState === 'background';

  const look = async () => {
    const isThere = await readIsConnected();
    if (isHidden()) return;
    listener(isThere);
    if (!isThere) lookSoon();
  };

  const lookSoon = () => {
    clearTimeout(nextLook);
    nextLook = setTimeout(look, UNTIL_NEXT_LOOK);
  };

  addNetworkStateListener((state) => {
    if (isHidden()) return;
    listener(isConnected(state));
    if (!isConnected(state) && Date.now() - returnedAt < AFTERMATH) lookSoon();
  });
  AppState.addEventListener('change', (state) => {
    clearTimeout(nextLook);
    returnedAt = Date.now();
    if (state === 'active') void look();
  });
  lookSoon();
};
