import { randomUUID } from 'node:crypto';
import type { User, World } from '../../world';
import type { Habits } from '../habits';
import { seal, unseal } from './seals';

export interface AuthorizationOptions {
  clientId?: string;
  clientSecret?: string;
  /** Beside http and https the only scheme that the log-in page returns to. */
  appScheme?: string;
}

interface Tokens {
  access_token: string;
  refresh_token: string;
  expires_in: number;
  token_type: 'Bearer';
}

interface Claims {
  kind: 'code' | 'access' | 'refresh' | 'launch' | 'visitor';
  userId: string;
  /** Milliseconds since 1970, by the world's clock. */
  expires?: number;
  redirectAddress?: string;
  /** Whose games a launch token opens. */
  vendor?: string;
  /** Between which revocations it was made. */
  era?: string;
}

const CODE_LIFETIME = 60_000;
/** So long a spent refresh token is taken again: the answer may never have got to the app. */
const TIME_TO_REPEAT = 30_000;

/** Who is signed in. Tokens tell it themselves, so a restarted server still knows everyone. */
export class Sessions {
  /** Codes and refresh tokens work once. Tells by token when that was. */
  private readonly spent = new Map<string, number>();
  /** Since a user's tokens were last revoked, only those of this era hold. */
  private readonly eras = new Map<string, string>();

  constructor(
    private readonly world: World,
    private readonly habits: Habits,
  ) {}

  signIn(userId: string): Tokens {
    const { tokenLifetime } = this.habits;
    const expires = this.world.now() + tokenLifetime * 1000;
    return {
      access_token: this.issue({ kind: 'access', userId, expires }),
      refresh_token: this.issue({ kind: 'refresh', userId }),
      expires_in: tokenLifetime,
      token_type: 'Bearer',
    };
  }

  createCode(userId: string, redirectAddress: string): string {
    const expires = this.world.now() + CODE_LIFETIME;
    return this.issue({ kind: 'code', userId, redirectAddress, expires });
  }

  redeemCode(code: string, redirectAddress: string): Tokens | undefined {
    const claims = this.spend(code, 'code');
    return claims?.redirectAddress === redirectAddress ? this.signIn(claims.userId) : undefined;
  }

  refresh(refreshToken: string): Tokens | undefined {
    const spentAt = this.spent.get(refreshToken) ?? Number.NEGATIVE_INFINITY;
    const isRepeated = !this.habits.refreshOnce && this.world.now() - spentAt < TIME_TO_REPEAT;
    const claims = isRepeated ? this.open(refreshToken, 'refresh') : this.spend(refreshToken, 'refresh');
    return claims && this.signIn(claims.userId);
  }

  /** Opens the games of an outside vendor. */
  createLaunchToken(userId: string, vendor: string): string {
    return this.issue({ kind: 'launch', userId, vendor });
  }

  /** Whose games a launch token opens, and for whom. */
  launchOf(token: string): { user: User; vendor: string } | undefined {
    const { userId, vendor = '' } = this.open(token, 'launch') ?? {};
    const user = userId && this.world.user(userId);
    return user ? { user, vendor } : undefined;
  }

  /** By this the sign-in pages know a user again, whatever the app has forgotten. */
  createVisitorToken(userId: string): string {
    return this.issue({ kind: 'visitor', userId });
  }

  visitorOf(token: string): User | undefined {
    const claims = this.open(token, 'visitor');
    return claims && this.world.user(claims.userId);
  }

  userOf(accessToken: string): User | undefined {
    const claims = this.open(accessToken, 'access');
    return claims && this.world.user(claims.userId);
  }

  /** Signs the user out everywhere. */
  revoke(userId: string): void {
    this.eras.set(userId, randomUUID());
  }

  private issue(claims: Claims): string {
    return seal({ ...claims, era: this.eras.get(claims.userId) });
  }

  private open(token: string, kind: Claims['kind']): Claims | undefined {
    const claims = unseal(token) as Claims | undefined;
    if (claims?.kind !== kind || !this.world.user(claims.userId)) return undefined;
    const era = this.eras.get(claims.userId);
    const holds = (claims.expires ?? Number.POSITIVE_INFINITY) > this.world.now();
    return holds && (!era || claims.era === era) ? claims : undefined;
  }

  private spend(token: string, kind: Claims['kind']): Claims | undefined {
    if (this.spent.has(token)) return undefined;
    this.spent.set(token, this.world.now());
    return this.open(token, kind);
  }
}
