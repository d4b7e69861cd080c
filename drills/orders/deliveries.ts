/**
 * Describes how the simulated connection treats the request for a bet, cash-out or withdrawal, and its response. For
 * example, one of them may be late or lost.
 */
export interface Delivery {
  name: string;
  /** The seconds until the request reaches the server. Missing if it never does. */
  arrivesAfter?: number;
  /**
   * The seconds from the original request until a copy of it reaches the server. Browsers send a request again if the
   * connection breaks, and the app then receives only the response to the copy.
   */
  copyArrivesAfter?: number;
  /**
   * The seconds from accepting a bet or withdrawal until the server cancels it and gives the money back. Real servers
   * never cancel a cash-out. If a cash-out has this value, the simulated connection drops its request instead.
   */
  revertedAfter?: number;
  /** The seconds from sending the bet, cash-out or withdrawal until the app receives the server's response. */
  respondsAfter: number;
  /** Replaces the server's response by this status. With 0, the connection is lost. */
  status?: number;
  /** The body of the response that replaces the server's response. */
  body?: string;
}

export const errorBody = (code: string) =>
  JSON.stringify({ errors: [{ code, title: code, detail: '', reasons: [] }] });

/** A response after this many seconds never reaches the app, because the app stops waiting much earlier. */
export const NEVER = 600;

export const normal: Delivery = { name: 'normal', arrivesAfter: 0.1, respondsAfter: 0.3 };

export const slow: Delivery = { name: 'slow', arrivesAfter: 1, respondsAfter: 15 };

export const responseLost: Delivery = {
  name: 'made, and the response lost',
  arrivesAfter: 0.1,
  respondsAfter: 0.5,
  status: 0,
};

export const requestLost: Delivery = { name: 'request lost', respondsAfter: 0.5, status: 0 };

export const copied: Delivery = {
  name: 'sent twice by the browser',
  arrivesAfter: 0.1,
  copyArrivesAfter: 0.2,
  respondsAfter: 0.4,
};

export const responseLostAndReverted: Delivery = {
  name: 'response lost, and reverted later',
  arrivesAfter: 0.1,
  revertedAfter: 60,
  respondsAfter: 20,
  status: 0,
};

export const reverted: Delivery = { ...normal, name: 'made, and reverted later', revertedAfter: 10 };

export const refusedAndListed: Delivery = {
  name: 'refused, and listed as failed',
  arrivesAfter: 0.1,
  revertedAfter: 0,
  respondsAfter: 0.4,
  status: 400,
  body: errorBody('BET_SUSPENDED'),
};

export const neverResponded: Delivery = {
  name: 'made, and never answered',
  arrivesAfter: 0.1,
  respondsAfter: NEVER,
};

export const notMadeWithError: Delivery = {
  name: 'not made, and answered with a 500',
  respondsAfter: 0.5,
  status: 500,
};

export const madeWithError: Delivery = {
  name: 'made, and answered with a 500',
  arrivesAfter: 0.1,
  respondsAfter: 0.5,
  status: 500,
};

export const madeAfterUnavailable: Delivery = {
  name: 'answered with a 503 by a gateway, but passed on and made later',
  arrivesAfter: 50,
  respondsAfter: 0.5,
  status: 503,
};
