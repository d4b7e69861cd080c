import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { sleep } from '@/core/retry';
import { readIsConnected, watchConnection } from '@/platform/network';

/** The device answers at once, and a user who asks should see that something was done. */
const SHORTEST_LOADING = 500;

export class NetworkService {
  /** Unknown at first, which isn't offline. */
  isConnected?: boolean = undefined;
  /** A check that the user asked for is running. */
  loading = false;

  #isWatching = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  init() {
    if (this.#isWatching) return;
    this.#isWatching = true;
    watchConnection(this.setConnected);
    void readIsConnected().then(this.setConnected);
  }

  async checkNetworkConnection() {
    this.loading = true;
    const [isConnected] = await Promise.all([readIsConnected(), sleep(SHORTEST_LOADING)]);
    this.setConnected(isConnected);
    this.setLoading(false);
  }

  setConnected(isConnected: boolean) {
    this.isConnected = isConnected;
  }

  setLoading(loading: boolean) {
    this.loading = loading;
  }
}

export const INetworkServiceTid = createToken<NetworkService>('INetworkService');
