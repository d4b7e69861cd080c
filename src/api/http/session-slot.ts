import { createSlot } from '@/core/slots';

/** What the HTTP client needs to know about the user's session. */
interface Session {
  /** True while an expired token is being renewed. */
  readonly isTokenAwaited: boolean;
  /**
   * Resolves to the next token, which may be equal to the current one. Resolves to undefined if the user logs out
   * first.
   */
  getNextToken(): Promise<string | undefined>;
  /** Starts a renewal after the server has refused the token. Returns false if no new token will follow. */
  renewForRefusal(): boolean;
}

export const sessionSlot = createSlot('requests: the session', (): Session | undefined => undefined);
