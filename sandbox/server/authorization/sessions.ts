import { createHmac, randomUUID } from 'node:crypto';
import type { User, World } from '../../world';

export interface AuthorizationOptions {
  clientId?: string;
  clientSecret?: string;
  /** Beside http and https the only scheme that the log-in page returns to. */
  appScheme?: string;
  /** Seconds that an access token holds. */
  tokenLifetime?: number;
}

interface Tokens {
  access_token: string;
  refresh_token: string;
  expires_in: number;
  token_type: 'Bearer';
}

interface Claims {
  kind: 'code' | 'access' | 'refresh';
  userId: string;
  /** Milliseconds since 1970, by the world's clock. */
  expires?: number;
  redirectAddress?: string;
}

const SECRET = 'not a secret: these users and their money are invented';

const sign = (content: string) => createHmac('sha256', SECRET).update(content).digest('base64url');

function seal(claims: Claims): string {
  const content = Buffer.from(JSON.stringify({ ...claims, id: randomUUID() })).toString('base64url');
  return `${content}.${sign(content)}`;
}

/** Who is signed in. Tokens tell it themselves, so a restarted server still knows everyone. */
export class Sessions {
  /** Codes and refresh tokens work once. */
  private readonly spent = new Set<string>();

  constructor(
    private readonly world: World,
    private readonly tokenLifetime: number,
  ) {}

  createCode(userId: string, redirectAddress: string): string {
    return seal({ kind: 'code', userId, redirectAddress });
  }

  redeemCode(code: string, redirectAddress: string): Tokens | undefined {
    const claims = this.spend(code, 'code');
    return claims?.redirectAddress === redirectAddress ? this.createTokens(claims.userId) : undefined;
  }

  refresh(refreshToken: string): Tokens | undefined {
    const claims = this.spend(refreshToken, 'refresh');
    return claims && this.createTokens(claims.userId);
  }

  userOf(accessToken: string): User | undefined {
    const claims = this.open(accessToken, 'access');
    return claims && (claims.expires ?? 0) > this.world.now() ? this.world.user(claims.userId) : undefined;
  }

  private open(token: string, kind: Claims['kind']): Claims | undefined {
    const [content = '', signature] = token.split('.');
    if (signature !== sign(content)) return undefined;
    const claims: Claims = JSON.parse(Buffer.from(content, 'base64url').toString());
    return claims.kind === kind ? claims : undefined;
  }

  private spend(token: string, kind: Claims['kind']): Claims | undefined {
    if (this.spent.has(token)) return undefined;
    this.spent.add(token);
    return this.open(token, kind);
  }

  private createTokens(userId: string): Tokens {
    const expires = this.world.now() + this.tokenLifetime * 1000;
    return {
      access_token: seal({ kind: 'access', userId, expires }),
      refresh_token: seal({ kind: 'refresh', userId }),
      expires_in: this.tokenLifetime,
      token_type: 'Bearer',
    };
  }
}
