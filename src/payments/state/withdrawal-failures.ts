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

type Messages = Partial<Record<string, Message>>;

const notMade = (subtitle: TextKey): Message => ({ title: 'withdrawal not made', subtitle });

/** The server refuses for a reason that the app doesn't know. */
const REFUSED: Message = { title: 'withdrawal not made' };

/** The server won't make the withdrawal, whatever the code: one that was sent for it counts no more. */
const REFUSALS: Messages = {
  [ErrorCode.BetsInsufficientBalance]: notMade('title_you do not have enough funds top up'),
  [ErrorCode.InvalidRequest]: notMade('check withdrawal details'),
  [ErrorCode.WithdrawSplitForbidden]: notMade('check withdrawal details'),
  [ErrorCode.ClientWithdrawalsBlock]: notMade('Your account has been blocked from withdrawing funds'),
  [ErrorCode.AnotherWithdrawStillActive]: notMade('another withdrawal is active'),
  [ErrorCode.InvalidTaxProviderResponse]: notMade('repeat later'),
  [ErrorCode.PaymentsMethodRateLimitReached]: notMade('repeat later'),
  [ErrorCode.PaymentsMethodRateLimitReachedForClient]: notMade('repeat later'),
};

/** Only the code is in the way: one that was sent before still counts. */
const CODE_TROUBLES: Messages = {
  [EWithdrawalProblem.NoCode]: { title: 'request new code' },
  [ErrorCode.IncorrectValidationCode]: WRONG_CODE,
  [ErrorCode.TooManyRequests]: { title: 'repeat later' },
  [ErrorCode.VerificationPauseNotCompleted]: { title: 'repeat later' },
  [ErrorCode.MaxVerificationAttemptCountExceeded]: { title: 'repeat later' },
  [ErrorCode.SmsSendingError]: { title: 'unable to send sms' },
};

const [UNAUTHORIZED, TOO_MANY_REQUESTS, SERVER_FAILED] = [401, 429, 500];

/**
 * What to say of a code that wasn't sent or didn't work. Nothing of one asked for too early: the countdown tells. Nor of
 * money that hasn't left: whoever waits for it hears so on any screen.
 */
export const findMessage = (failure: ErrorPayload | null): Message | undefined => {
  if (!failure || failure.code === EWithdrawalProblem.NotMade) return undefined;
  const { code = '', message, response } = failure;
  const known = REFUSALS[code] ?? CODE_TROUBLES[code];
  if (known) return known;
  // Only a request that got no answer has a message: what its client says of it.
  if (!response) return { title: message ? 'no internet connection' : 'error occured' };
  // Who has logged out is no longer here: whoever sees a 401 waits for a token that doesn't come.
  if (response.status === UNAUTHORIZED || response.status >= SERVER_FAILED) return { title: 'error occured' };
  if (getErrorsPayload({ fetchInfo: { error: failure } })?.length) return REFUSED;
  return response.status === TOO_MANY_REQUESTS ? undefined : { title: 'error occured' };
};

export const isWithdrawalRefused = ({ code = '' }: ErrorPayload) => !!REFUSALS[code];

/** Who can help with a refusal that another code, card or amount doesn't end. */
export const findHelp = (failure: ErrorPayload | null, isVerified: boolean) => {
  const isBlocked = failure?.code === ErrorCode.ClientWithdrawalsBlock;
  if (!isBlocked && findMessage(failure) !== REFUSED) return undefined;
  return isBlocked || isVerified ? 'support' : 'verification';
};
