import { ErrorCode } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';

export const DEFAULT_ERROR = 'something went wrong try again' satisfies TextKey;

/** The sale was never sent. */
export const OFFLINE = 'OFFLINE';

/** The sale was sent, but neither the server's response nor its list of bets says whether the bet was sold. */
export const UNANSWERED = 'UNANSWERED';

/** What the user is told, by the code of the server's refusal. */
export const CASHOUT_BACKEND_ERRORS: Partial<Record<string, TextKey>> = {
  [ErrorCode.ClientInvalidAccount]: DEFAULT_ERROR,
  [ErrorCode.CashoutNotAllowed]: DEFAULT_ERROR,
  [ErrorCode.IncorrectCashoutAmount]: 'bet amount has changed',
  [ErrorCode.CashoutNotAvailable]: 'selling bet is no available',
  [ErrorCode.Unknown]: DEFAULT_ERROR,
  [OFFLINE]: 'no internet connection',
  [UNANSWERED]: 'cash-out unanswered',
};
