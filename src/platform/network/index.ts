import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';
import { isHostReachable, LONGEST_INTERVAL_MS, WRONG_REPORTS_MS } from './wrong-reports';

export { seemsConnected } from './wrong-reports';

/**
 * Returns true unless the device is offline. If the device reports nothing, the app tries to send requests. Browsers may
 * wrongly report that they are offline, so the app then checks whether its web server responds.
 */
const isConnected = async (state: NetworkState) => state.isConnected !== false || isHostReachable();

/**
 * Returns whether the device is connected to a network. Doesn't send a request to find out, because some networks have
 * no internet access but do reach the betting server. Only browsers that report that they are offline send one.
 */
export const readIsConnected = () =>
  getNetworkStateAsync()
    .then(isConnected)
    .catch(() => true);

/**
 * If the device seems to be offline after the app's start or the user's return, the app checks the connection again
 * after this time. In browsers, the time doubles with each further check.
 */
const CHECK_INTERVAL_MS = 1000;

/**
 * Reports whether the device is connected to a network: first after a second, then after each change and whenever the
 * user returns to the app. Ignores changes while the app is hidden, because Android disconnects hidden apps to save
 * power, but doesn't report when they are connected again.
 */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let returnedAt = Date.now();
  const isHidden = () => AppState.currentState === 'background';

  const checkConnection = async (interval = CHECK_INTERVAL_MS) => {
    const isConnectedNow = await readIsConnected();
    if (isHidden()) return;
    listener(isConnectedNow);
    if (!isConnectedNow) checkLater(interval);
  };

  const checkLater = (interval: number) => {
    clearTimeout(timer);
    timer = setTimeout(checkConnection, interval, Math.min(2 * interval, LONGEST_INTERVAL_MS));
  };

  addNetworkStateListener(async (state) => {
    if (isHidden()) return;
    const isConnectedNow = await isConnected(state);
    if (isHidden()) return;
    listener(isConnectedNow);
    if (state.isConnected === false && Date.now() - returnedAt < WRONG_REPORTS_MS)
      checkLater(CHECK_INTERVAL_MS);
  });
  AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    returnedAt = Date.now();
    if (state === 'active') void checkConnection();
  });
  checkLater(CHECK_INTERVAL_MS);
};
