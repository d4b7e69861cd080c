import type { ErrorPayload } from '@/api/errors';
import { getErrorsPayload } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { EWithdrawalProblem } from './vocabulary';

interface Message {
  title: TextKey;
  subtitle?: TextKey;
}

/** The only one for which the digits are to blame. */
export const WRONG_CODE: Message = { title: 'incorrect code', subtitle: 'try again' };

const notMade = (subtitle: TextKey): Message => ({ title: 'withdrawal not made', subtitle });

const MESSAGES: Partial<Record<string, Message>> = {
  [EWithdrawalProblem.NoCode]: { title: 'request new code' },
  [ErrorCode.TooManyRequests]: { title: 'repeat later' },
  [ErrorCode.SmsSendingError]: { title: 'unable to send sms' },
  [ErrorCode.BetsInsufficientBalance]: notMade('title_you do not have enough funds top up'),
  [ErrorCode.InvalidRequest]: notMade('check withdrawal details'),
  [ErrorCode.WithdrawSplitForbidden]: notMade('check withdrawal details'),
  [ErrorCode.ClientWithdrawalsBlock]: notMade('Your account has been blocked from withdrawing funds'),
  [ErrorCode.AnotherWithdrawStillActive]: notMade('another withdrawal is active'),
  [ErrorCode.InvalidTaxProviderResponse]: notMade('repeat later'),
  [ErrorCode.PaymentsMethodRateLimitReached]: notMade('repeat later'),
  [ErrorCode.PaymentsMethodRateLimitReachedForClient]: notMade('repeat later'),
};

const [UNAUTHORIZED, TOO_MANY_REQUESTS, SERVER_FAILED] = [401, 429, 500];

/**
 * What to say of a code that wasn't sent or didn't work. Nothing of one asked for too early: the countdown tells. Nor of
 * money that hasn't left: whoever waits for it hears so on any screen.
 */
export const findMessage = (failure: ErrorPayload | null): Message | undefined => {
  if (!failure || failure.code === EWithdrawalProblem.NotMade) return undefined;
  const { code = '', message, response } = failure;
  if (MESSAGES[code]) return MESSAGES[code];
  // Only a request that got no answer has a message: what its client says of it.
  if (!response) return { title: message ? 'no internet connection' : 'error occured' };
  if (response.status === UNAUTHORIZED) return { title: 'you are not authorized' };
  if (response.status >= SERVER_FAILED) return { title: 'error occured' };
  if (getErrorsPayload({ fetchInfo: { error: failure } })?.length) return WRONG_CODE;
  return response.status === TOO_MANY_REQUESTS ? undefined : { title: 'error occured' };
};

/** No code would change that. */
export const isWithdrawalRefused = (failure: ErrorPayload) =>
  findMessage(failure)?.title === 'withdrawal not made';
