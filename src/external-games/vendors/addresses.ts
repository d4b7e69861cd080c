/** `URLSearchParams` would write a space as "+". */
const writeQuery = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

interface Lobby {
  base: string;
  /** A guest has none. */
  token?: string;
  language: string;
}

/** Without a base there is no address: a browser would find the app itself there. */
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

/** The vendor's list of demos, at the same host. */
const getReturnAddress = (base: string) => `${/^[a-z]+:\/\/[^/?#]+/i.exec(base)?.[0] ?? ''}/game-browser/`;

/** For play money. The base is a whole address: the vendor's page links back by it. */
export const getTurboDemoAddress = ({ base, gameId, language }: TurboGame) =>
  base &&
  `${base}/${encodeURIComponent(gameId)}?${writeQuery({
    currency: 'USD',
    lang: language,
    return_url: getReturnAddress(base),
  })}`;
