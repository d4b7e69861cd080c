import { number, optional, record, type TypeOf, text } from '@/api/records';
import { receive } from '@/api/records/receive';
import { buildConfig } from '@/platform/build-config';
import type { ApiService, RequestFailure } from './api-service';
import { CountDown } from './count-down';

export const EGrantTypes = { AuthCode: 'authorization_code', Refresh: 'refresh_token' } as const;

const authResponse = record({
  access_token: text,
  refresh_token: optional(text),
  /** In seconds. */
  expires_in: optional(number),
});
export type IAuthResponse = TypeOf<typeof authResponse>;

/** Neither of the two if nobody knows: no answer came, or one that says nothing about the token. */
interface TokenAnswer {
  tokens?: IAuthResponse;
  isRefused?: boolean;
}

/** The one word of a server that ends a session. All else may be otherwise at the next try. */
const isInvalidGrant = (failure: unknown) => {
  const { response } = (failure ?? {}) as Partial<RequestFailure>;
  return ((response ?? {}) as { error?: unknown }).error === 'invalid_grant';
};

/** The server may have made the tokens long before its answer came. */
const countFrom = (askedAt: number, tokens: IAuthResponse): IAuthResponse => {
  const { expires_in = 0 } = tokens;
  const passed = Math.max(0, Math.floor((Date.now() - askedAt) / 1000));
  return expires_in > 0 ? { ...tokens, expires_in: Math.max(1, expires_in - passed) } : tokens;
};

/**
 * One without an answer is given up after so many seconds, if told: a browser has few connections to a server, and those
 * of a phone that has slept are dead.
 */
export const requestTokens = async (
  api: ApiService,
  fields: Record<string, string>,
  limit?: number,
): Promise<TokenAnswer> => {
  const patience = new CountDown();
  const askedAt = Date.now();
  try {
    const { send, abort } = await api.request(`${buildConfig.AUTH_SERVER_URL}/oauth2/token`, 'post', fields);
    if (limit) patience.start(limit - 1, () => {}, abort);
    const tokens = receive('Tokens', authResponse, await send<unknown>());
    return tokens?.access_token ? { tokens: countFrom(askedAt, tokens) } : {};
  } catch (failure) {
    return { isRefused: isInvalidGrant(failure) };
  } finally {
    patience.stop();
  }
};
