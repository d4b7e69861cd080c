import { untilAppVisible } from '@/platform/app-visibility';
import { isIOS } from '@/platform/operating-system';
import { CountDown } from './count-down';

/** Tokens are renewed this long before they expire. */
const SECONDS_BEFORE_EXPIRY = 100;
/**
 * Tokens are used for at least this part of their lifetime, so that those with a short lifetime aren't renewed all the
 * time.
 */
const MIN_AGE_RATIO = 2 / 3;
const SECOND_MS = 1000;

interface Callbacks {
  /** Called once a second while the timer is running. */
  report(secondsLeft: number): void;
  /** Returns false if the server has sent no refresh token. */
  canRenew(): boolean;
  /** Called when the time is up. Renews the tokens or, without a refresh token, checks whether the session has ended. */
  onTimeUp(): void;
}

/**
 * Calls `onTimeUp` shortly before the user's access token expires. `AuthService` starts this timer whenever the app gets
 * new tokens, and stops it when the user logs out.
 */
export class RenewalTimer {
  readonly #countDown = new CountDown();
  readonly #callbacks: Callbacks;
  /**
   * If the user returns to the app before this time, the tokens aren't renewed, because they are still valid for long
   * enough.
   */
  #keepTokensUntil = 0;

  constructor(callbacks: Callbacks) {
    this.#callbacks = callbacks;
  }

  get isRunning() {
    return this.#countDown.isRunning;
  }

  /** True if the tokens should be renewed when the user returns to the app. */
  get isDueOnReturn() {
    return !this.#countDown.isRunning || Date.now() >= this.#keepTokensUntil;
  }

  /** Starts again for new tokens. If it is unknown when they expire, only stops. */
  start(secondsToExpiry: number) {
    this.#countDown.stop();
    const minAgeSeconds = secondsToExpiry * MIN_AGE_RATIO;
    this.#keepTokensUntil = Date.now() + minAgeSeconds * SECOND_MS;
    const secondsLeft = Math.floor(Math.max(secondsToExpiry - SECONDS_BEFORE_EXPIRY, minAgeSeconds));
    if (secondsToExpiry > 0) this.#countDown.start(secondsLeft, this.#callbacks.report, this.#end);
  }

  /** Starts again for an access token that can't be renewed, and calls `onTimeUp` only when the token has expired. */
  startUntilExpiry(secondsToExpiry: number) {
    if (secondsToExpiry > 0) this.#countDown.start(secondsToExpiry, this.#callbacks.report, this.#end);
  }

  stop() {
    this.#countDown.stop();
  }

  /**
   * Called when the countdown has ended. On an iPhone, first waits until the app is visible. The system may suspend a
   * hidden app before the server's response with the new tokens arrives, and they would be lost. Without a refresh token,
   * also waits until the app is visible, because the session may end now and the user should see the message.
   */
  readonly #end = async () => {
    if (isIOS || !this.#callbacks.canRenew()) await untilAppVisible();
    // A new countdown shows that the tokens have been renewed for another reason in the meantime.
    if (!this.#countDown.isRunning) this.#callbacks.onTimeUp();
  };
}
