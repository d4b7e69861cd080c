import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { sleep } from '@/core/retry';
import { readIsConnected, watchConnection } from '@/platform/network';

/** The device answers at once, and a user who asks should see that something was done. */
const SHORTEST_LOADING = 500;

/** A shorter loss isn't one: a phone often changes from one network to another. */
const LONGEST_GAP = 2000;

export class NetworkService {
  /** Unknown at first, which isn't offline. */
  isConnected?: boolean = undefined;
  /** A check that the user asked for is running. */
  loading = false;

  #isWatching = false;
  #tellOfReturn?: () => void;
  #gap?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** `tellOfReturn` is called each time that a lost connection is there again. */
  init(tellOfReturn?: () => void) {
    this.#tellOfReturn = tellOfReturn;
    if (this.#isWatching) return;
    this.#isWatching = true;
    watchConnection(this.follow);
    void readIsConnected().then(this.follow);
  }

  async checkNetworkConnection() {
    this.loading = true;
    await sleep(SHORTEST_LOADING);
    // Ignore a negative result, because the connection may have returned since. The user can only check while offline.
    if (await readIsConnected()) this.setConnected(true);
    this.setLoading(false);
  }

  follow(isConnected: boolean) {
    if (isConnected || !this.isConnected) this.setConnected(isConnected);
    // Told once more that there is none, the wait goes on.
    else this.#gap ??= setTimeout(() => this.setConnected(false), LONGEST_GAP);
  }

  setConnected(isConnected: boolean) {
    clearTimeout(this.#gap);
    this.#gap = undefined;
    const isBack = isConnected && this.isConnected === false;
    this.isConnected = isConnected;
    if (isBack) this.#tellOfReturn?.();
  }

  setLoading(loading: boolean) {
    this.loading = loading;
  }
}

export const INetworkServiceTid = createToken<NetworkService>('INetworkService');
