import { createSlot } from '@/core/slots';

/** What requests must know of whoever is signed in. */
interface Session {
  /** The token has ended, and a new one is on its way. */
  readonly isTokenAwaited: boolean;
  /** The token that follows the one of now: a server may give the same for longer. Nothing if the user leaves first. */
  getNextToken(): Promise<string | undefined>;
  /** Tells whether there will be a new token after one that was refused. */
  renewForRefusal(): boolean;
}

export const sessionSlot = createSlot('requests: the session', (): Session | undefined => undefined);
