import type { Kind } from './log';

/** The result of a bet or other order, as a message describes it. */
export type ReportedResult = 'made' | 'not made' | 'unclear';

/** A bet, cash-out or withdrawal, with what the server did and what the user was told. */
export interface Order {
  kind: Kind;
  sum: number;
  pressedAt: number;
  /** The number of the last request with this bet or other order. The app sends another one after a 401. */
  request?: number;
  wasUnauthorized?: boolean;
  /** How many times the server has carried out the bet or other order. */
  madeCount: number;
  response?: { at: number; status: number };
  /** The result in the last message about the bet or other order. */
  reported?: ReportedResult;
  firstReportAt?: number;
  lastReportAt?: number;
  /** True if the last message was vague, or may have been about an equal bet or other order. */
  isReportUncertain?: boolean;
}
