import { selectAccessToken, selectRefreshToken, storageProviderActions } from '@/core/storage';
import type { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import type { ReduxService } from '@/core/store/redux-service';
import { jsonParse } from '@/core/utils/json';

const SECOND_MS = 1000;
/** A browser may need this long to show one tab what another tab has stored. */
export const TAB_DELAY_MS = SECOND_MS;
/**
 * The storage key for the time at which the access token expires, in milliseconds by the device's clock. 0 if unknown.
 */
const EXPIRY_KEY = 'accessTokenEnd';
/**
 * If the server sends no refresh token, this text and the access token are stored in its place, because users count as
 * signed in as long as a refresh token is stored.
 */
const NO_REFRESH_TOKEN = '(none) ';

const createNextToken = () => {
  let resolveToken = (_token?: string) => {};
  const token = new Promise<string | undefined>((settle) => {
    resolveToken = settle;
  });
  return { token, resolveToken };
};

/**
 * Keeps the user's tokens on the device, and a copy in the Redux store for other code. `AuthService` calls `store`,
 * `remove` or `reload` whenever the tokens change. Each of these methods also ends the wait of requests for a new access
 * token.
 */
export class StoredTokens {
  readonly #redux: ReduxService;
  readonly #storageService: MMKVStorageService;
  /** The refresh token, if it couldn't be stored because the device is full. */
  #unstoredRefreshToken?: string;
  #nextToken = createNextToken();

  constructor(redux: ReduxService, storageService: MMKVStorageService) {
    this.#redux = redux;
    this.#storageService = storageService;
  }

  /**
   * Returns an empty text if nobody is signed in. If the server has sent no refresh token, returns the text that is
   * stored in its place.
   */
  getRefreshToken() {
    if (this.#unstoredRefreshToken) return this.#unstoredRefreshToken;
    const token = jsonParse(this.#storageService.storage?.getString('refreshToken') ?? '');
    return typeof token === 'string' ? token : '';
  }

  /** False if the server has sent no refresh token. */
  canRenew() {
    return !this.getRefreshToken().startsWith(NO_REFRESH_TOKEN);
  }

  /** Returns how long the access token is still valid, or NaN if unknown. */
  getSecondsToExpiry() {
    const end = this.#storageService.storage?.getInt(EXPIRY_KEY) || Number.NaN;
    return Math.round((end - Date.now()) / SECOND_MS);
  }

  /** Resolves to the next new access token, or to undefined if the user logs out first. */
  getNextAccessToken() {
    return this.#nextToken.token;
  }

  /** True if another tab has changed or removed the tokens, and this tab hasn't called `reload` since. */
  haveChangedInOtherTab() {
    const copy = selectRefreshToken(this.#redux.select());
    return !!copy && copy !== this.getRefreshToken();
  }

  /** Stores new tokens from the server. `secondsToExpiry` is 0 if unknown. */
  store(accessToken: string, refreshToken: string | undefined, secondsToExpiry: number) {
    const end = secondsToExpiry && Date.now() + secondsToExpiry * SECOND_MS;
    this.#storageService.storage?.setInt(EXPIRY_KEY, end);
    this.#redux.dispatch?.(storageProviderActions.setItem({ key: 'accessToken', value: accessToken }));
    // If the server sends no refresh token, keep the old one, because it may still be valid. If there is none, store the
    // text that stands for a missing one.
    const value = refreshToken || (!this.getRefreshToken() && `${NO_REFRESH_TOKEN}${accessToken}`);
    if (value) {
      this.#unstoredRefreshToken = undefined;
      this.#redux.dispatch?.(storageProviderActions.setItem({ key: 'refreshToken', value }));
      if (this.getRefreshToken() !== value) this.#unstoredRefreshToken = value;
    }
    this.#endWait(accessToken);
  }

  /** Removes the tokens of a user who logs out. Requests that wait for a new access token get none, and fail. */
  remove() {
    this.#unstoredRefreshToken = undefined;
    this.#endWait();
    this.#redux.dispatch?.(storageProviderActions.removeItem({ key: 'accessToken' }));
    this.#redux.dispatch?.(storageProviderActions.removeItem({ key: 'refreshToken' }));
  }

  /**
   * Copies the tokens from the device to the Redux store after another tab has changed or removed them. `isRemoved` is
   * true if that tab has removed the earlier ones. New tokens may then belong to another user, so requests that wait for
   * a new access token get none, and fail. Returns the refresh tokens from before and after the change.
   */
  reload({ isRemoved }: { isRemoved: boolean }) {
    this.#unstoredRefreshToken = undefined;
    const previous = selectRefreshToken(this.#redux.select());
    const current = this.getRefreshToken();
    this.#redux.dispatch?.(storageProviderActions.setStorage());
    if (isRemoved) this.#endWait();
    else if (current) this.#endWait(selectAccessToken(this.#redux.select()));
    return { previous, current };
  }

  /**
   * Passes a new access token to the requests that are waiting for it. First creates another promise, because requests
   * that fail from now on must wait for the next token.
   */
  #endWait(accessToken?: string) {
    const { resolveToken } = this.#nextToken;
    this.#nextToken = createNextToken();
    resolveToken(accessToken);
  }
}
