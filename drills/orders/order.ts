import type { Kind } from './log';

/** The result of a bet, cash-out or withdrawal, as the app's message to the user describes it. */
export type ReportedResult = 'made' | 'not made' | 'unclear';

/** A bet, cash-out or withdrawal, with what the server did and what the user was told. */
export interface Order {
  kind: Kind;
  sum: number;
  pressedAt: number;
  /**
   * Identifies the last request that contained this bet, cash-out or withdrawal. There may be two such requests,
   * because the app sends a second one after a response with status 401.
   */
  request?: number;
  wasUnauthorized?: boolean;
  /** How many times the server has carried out the bet, cash-out or withdrawal. */
  madeCount: number;
  response?: { at: number; status: number };
  /** The result that the app's last message to the user has reported for this bet, cash-out or withdrawal. */
  reported?: ReportedResult;
  firstReportAt?: number;
  lastReportAt?: number;
  /**
   * True if the app may show the user a second message about this bet, cash-out or withdrawal. The first message said
   * that the result is unclear, or may have been about another one with the same sum.
   */
  isReportUncertain?: boolean;
}
