import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { sleep } from '@/core/retry';
import { reportReturn } from '@/platform/app-return';
import { readIsConnected, watchConnection } from '@/platform/network';

/**
 * When the user checks the connection, show the loading state at least this long. The result is available at once, but
 * the user should notice the check.
 */
const MIN_LOADING_MS = 500;

/**
 * The app shows that it is offline only if the connection is lost for this time, because phones often lose it briefly
 * when they change networks.
 */
const LOST_AFTER_MS = 2000;

export class NetworkService {
  /** Undefined until the device has reported whether it is connected. Until then, the app doesn't count as offline. */
  isConnected?: boolean = undefined;
  /** True while the app checks the connection because the user has asked for it. */
  loading = false;

  #isWatching = false;
  #lostAt = 0;
  #lossTimer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  init() {
    if (this.#isWatching) return;
    this.#isWatching = true;
    watchConnection(this.follow);
    void readIsConnected().then(this.follow);
  }

  async checkNetworkConnection() {
    this.loading = true;
    await sleep(MIN_LOADING_MS);
    // Don't call `setConnected(false)`. The app already counts as offline, and the device may have reported a new
    // connection in the meantime.
    if (await readIsConnected()) this.setConnected(true);
    this.setLoading(false);
  }

  follow(isConnected: boolean) {
    if (isConnected || !this.isConnected) this.setConnected(isConnected);
    // If the timer is already running, don't start another one, because the device may report the same loss of
    // connection several times.
    else this.#lossTimer ??= setTimeout(() => this.setConnected(false), LOST_AFTER_MS);
  }

  setConnected(isConnected: boolean) {
    clearTimeout(this.#lossTimer);
    this.#lossTimer = undefined;
    const wasOffline = this.isConnected === false;
    this.isConnected = isConnected;
    if (isConnected && wasOffline) reportReturn({ cause: 'offline', since: this.#lostAt });
    else if (!isConnected && !wasOffline) this.#lostAt = Date.now() - LOST_AFTER_MS;
  }

  setLoading(loading: boolean) {
    this.loading = loading;
  }
}

export const INetworkServiceTid = createToken<NetworkService>('INetworkService');
