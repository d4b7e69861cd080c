/** Returns a query string. `URLSearchParams` would write spaces as "+", which the vendors don't decode. */
const writeQuery = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

interface Lobby {
  base: string;
  /** The user's token. Guests have none. */
  token?: string;
  language: string;
}

/** Returns an empty text if the build has no `base`. With a relative address, a browser would open the app itself. */
export const getSportGamesAddress = ({ base, token, language }: Lobby) =>
  base &&
  `${base}?${writeQuery({
    cid: 'korvalincom',
    productId: 'sport-games-lobby',
    ...(token && { sessionToken: token }),
    lang: language,
  })}`;

interface TurboGame {
  base: string;
  gameId: string;
  language: string;
}

interface TurboLaunch extends TurboGame {
  userId: string;
  token: string;
  currency: string;
  operator: string;
}

export const getTurboLaunchAddress = ({ base, gameId, language, ...launch }: TurboLaunch) =>
  base &&
  `${base}/${encodeURIComponent(gameId)}?${writeQuery({
    user: launch.userId,
    token: launch.token,
    lang: language,
    currency: launch.currency,
    operator: launch.operator,
  })}`;

/** Returns the address of the vendor's list of demos, which is on the same host. */
const getReturnAddress = (base: string) => `${/^[a-z]+:\/\/[^/?#]+/i.exec(base)?.[0] ?? ''}/game-browser/`;

/**
 * Returns the address of a demo with play money. `base` must be an absolute address, because the demo links back to its
 * host.
 */
export const getTurboDemoAddress = ({ base, gameId, language }: TurboGame) =>
  base &&
  `${base}/${encodeURIComponent(gameId)}?${writeQuery({
    currency: 'USD',
    lang: language,
    return_url: getReturnAddress(base),
  })}`;
