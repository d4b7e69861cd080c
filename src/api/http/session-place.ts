import { createPlace } from '@/core/places';

/** What requests must know of whoever is signed in. */
interface Session {
  /** Another one for each user. */
  readonly session: unknown;
  /** Counts them: a server may give the same token for longer. */
  readonly renewals: number;
  /** The token has ended, and a new one is on its way. */
  readonly isTokenAwaited: boolean;
  /** Tells whether there will be a new token after one that was refused. */
  renewForRefusal(): boolean;
}

export const sessionPlace = createPlace('requests: the session', (): Session | undefined => undefined);
