/** Returns a query string. `URLSearchParams` would write spaces as "+", which the servers of the games don't decode. */
const writeQuery = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

interface Lobby {
  base: string;
  /** Identifies the user to the company that runs the games. Undefined if the user isn't logged in. */
  token?: string;
  language: string;
}

/**
 * Returns the URL of the web page with all games. Returns an empty text if `base` is empty, because browsers would open
 * a URL such as "?lang=en" as a page of this app.
 */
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

/**
 * Returns the address that opens when the user leaves a demo game: the list of demo games on the same server as `base`.
 */
const getReturnAddress = (base: string) => `${/^[a-z]+:\/\/[^/?#]+/i.exec(base)?.[0] ?? ''}/game-browser/`;

/**
 * Returns the address of a demo game, which uses play money. `base` must be an absolute address, because
 * `getReturnAddress` reads the server's name from it.
 */
export const getTurboDemoAddress = ({ base, gameId, language }: TurboGame) =>
  base &&
  `${base}/${encodeURIComponent(gameId)}?${writeQuery({
    currency: 'USD',
    lang: language,
    return_url: getReturnAddress(base),
  })}`;
