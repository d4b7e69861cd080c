import { randomUUID } from 'node:crypto';
import type { User, World } from '../../world';

export interface AuthorizationOptions {
  clientId?: string;
  clientSecret?: string;
  /** Beside http and https the only scheme that the log-in page returns to. */
  appScheme?: string;
  /** Seconds that an access token holds. */
  tokenLifetime?: number;
}

export interface Tokens {
  access_token: string;
  refresh_token: string;
  expires_in: number;
  token_type: 'Bearer';
}

/** Who is signed in. Codes and refresh tokens work once. */
export class Sessions {
  private readonly codes = new Map<string, { userId: string; redirectAddress: string }>();
  private readonly accessTokens = new Map<string, { userId: string; expires: number }>();
  private readonly refreshTokens = new Map<string, string>();

  constructor(
    private readonly world: World,
    private readonly tokenLifetime: number,
  ) {}

  createCode(userId: string, redirectAddress: string): string {
    const code = randomUUID();
    this.codes.set(code, { userId, redirectAddress });
    return code;
  }

  redeemCode(code: string, redirectAddress: string): Tokens | undefined {
    const grant = this.codes.get(code);
    this.codes.delete(code);
    return grant?.redirectAddress === redirectAddress ? this.createTokens(grant.userId) : undefined;
  }

  refresh(refreshToken: string): Tokens | undefined {
    const userId = this.refreshTokens.get(refreshToken);
    this.refreshTokens.delete(refreshToken);
    return userId === undefined ? undefined : this.createTokens(userId);
  }

  userOf(accessToken: string): User | undefined {
    const grant = this.accessTokens.get(accessToken);
    return grant && grant.expires > this.world.now() ? this.world.user(grant.userId) : undefined;
  }

  private createTokens(userId: string): Tokens {
    const tokens: Tokens = {
      access_token: randomUUID(),
      refresh_token: randomUUID(),
      expires_in: this.tokenLifetime,
      token_type: 'Bearer',
    };
    this.accessTokens.set(tokens.access_token, {
      userId,
      expires: this.world.now() + this.tokenLifetime * 1000,
    });
    this.refreshTokens.set(tokens.refresh_token, userId);
    return tokens;
  }
}
