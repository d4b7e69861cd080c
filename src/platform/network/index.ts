import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';

/** Returns true unless the device reports that it is offline. If it reports nothing, the app tries to send requests. */
const isConnected = (state: NetworkState) => state.isConnected !== false;

/**
 * Returns whether the device is connected to a network. Doesn't send a request to find out, because some networks have
 * no internet access but do reach the betting server.
 */
export const readIsConnected = () =>
  getNetworkStateAsync()
    .then(isConnected)
    .catch(() => true);

/**
 * If the device seems to be offline after the app's start or the user's return, the app checks the connection again at
 * this interval.
 */
const CHECK_INTERVAL_MS = 1000;

/** After the user has returned to the app, the phone's reports about its connection may be outdated for this long. */
const LATE_REPORTS_MS = 10_000;

/**
 * Reports whether the device is connected to a network: first after a second, then after each change and whenever the
 * user returns to the app. Ignores changes while the app is hidden, because Android disconnects hidden apps to save
 * power, but doesn't report when they are connected again.
 */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let returnedAt = Date.now();
  const isHidden = () => AppState.currentState === 'background';

  const checkConnection = async () => {
    const isConnectedNow = await readIsConnected();
    if (isHidden()) return;
    listener(isConnectedNow);
    if (!isConnectedNow) checkSoon();
  };

  const checkSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(checkConnection, CHECK_INTERVAL_MS);
  };

  addNetworkStateListener((state) => {
    if (isHidden()) return;
    listener(isConnected(state));
    if (!isConnected(state) && Date.now() - returnedAt < LATE_REPORTS_MS) checkSoon();
  });
  AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    returnedAt = Date.now();
    if (state === 'active') void checkConnection();
  });
  checkSoon();
};
