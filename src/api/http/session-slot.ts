import { createSlot } from '@/core/slots';

/** What the HTTP client needs to know about the user's session. */
interface Session {
  /** True while an expired token is being renewed. */
  readonly isTokenAwaited: boolean;
  /**
   * Resolves to the next access token that the app gets from the server or from another tab. Resolves to undefined if
   * the user logs out first.
   */
  getNextToken(): Promise<string | undefined>;
  /**
   * Requests a new access token, because the server has refused the current one. Returns false if the app won't get a
   * new one, for example because it has already replaced a refused token less than a minute ago. `isOrder` is true if the
   * server has refused a bet or a payment.
   */
  renewForRefusal(refusal: { isOrder: boolean }): boolean;
}

export const sessionSlot = createSlot('requests: the session', (): Session | undefined => undefined);
