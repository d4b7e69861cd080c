import type { World } from '../world';
import { seal, unseal } from './authorization/seals';

const LIFETIME = 2 * 60_000;
const TAP_REQUIRED_EVERY = 3;

/** Creates and checks solutions of captchas. In production, an external captcha service does this. */
export class Captcha {
  private readonly spent = new Set<string>();
  private count = 0;

  constructor(private readonly world: World) {}

  /**
   * Creates the token for a solved captcha. If `tap` is true, the app receives this token only after the user has
   * pressed "I am not a robot".
   */
  solve(): { token: string; tap: boolean } {
    this.count += 1;
    const token = seal({ kind: 'captcha', expires: this.world.now() + LIFETIME });
    return { token, tap: this.count % TAP_REQUIRED_EVERY === 0 };
  }

  /** Returns whether a token from `solve` is valid. Each token works only once, within two minutes. */
  accept(token: string): boolean {
    const claims = unseal(token) as { kind: string; expires: number } | undefined;
    const isFresh = claims?.kind === 'captcha' && claims.expires > this.world.now() && !this.spent.has(token);
    this.spent.add(token);
    return isFresh;
  }
}
