import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** A device that can't tell is taken as connected: then requests show how it is. */
const isConnected = (state: NetworkState) => state.isConnected !== false;

/** Asks the device alone. An outside address would never answer in a closed network. */
export const readIsConnected = () =>
  getNetworkStateAsync()
    .then(isConnected)
    .catch(() => true);

export const watchConnection = (listener: (isConnected: boolean) => void) =>
  void addNetworkStateListener((state) => listener(isConnected(state)));
