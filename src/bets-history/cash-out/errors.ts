import { ErrorCode } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';

export const DEFAULT_ERROR = 'something went wrong try again' satisfies TextKey;

/** Error code for a cash-out that wasn't sent, because there was no internet connection. */
export const OFFLINE = 'OFFLINE';

/**
 * Error code for a cash-out whose result is unknown: neither the response nor the list of bets shows whether the bet
 * was cashed out.
 */
export const UNANSWERED = 'UNANSWERED';

/** The texts for failed cash-outs, by error code. */
export const CASHOUT_BACKEND_ERRORS: Partial<Record<string, TextKey>> = {
  [ErrorCode.ClientInvalidAccount]: DEFAULT_ERROR,
  [ErrorCode.CashoutNotAllowed]: DEFAULT_ERROR,
  [ErrorCode.IncorrectCashoutAmount]: 'bet amount has changed',
  [ErrorCode.CashoutNotAvailable]: 'selling bet is no available',
  [ErrorCode.Unknown]: DEFAULT_ERROR,
  [OFFLINE]: 'no internet connection',
  [UNANSWERED]: 'cash-out unanswered',
};
