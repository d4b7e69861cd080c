import { useVerificationStatus } from '@/account/verification/verification-status';
import type { ErrorPayload } from '@/api/errors';
import { useAppSelector } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { selectIsBankCardNumberValid } from '../state/selectors';
import { findHelp, findMessage } from '../state/withdrawal-failures';

/** Returns the title and the reason of a failed withdrawal, as keys of translated texts. */
export const useFailureText = (failure: ErrorPayload | null) => {
  const isCardImpossible = useAppSelector(selectIsBankCardNumberValid);
  const isVerified = useVerificationStatus() === 'passed';
  const message = findMessage(failure);
  if (!message) return undefined;
  const isCardToBlame = isCardImpossible && failure?.code === ErrorCode.InvalidRequest;
  const lacksVerification = findHelp(failure, isVerified) === 'verification';
  const reason = lacksVerification ? 'account not verified' : message.subtitle;
  return { title: message.title, subtitle: isCardToBlame ? 'invalid card number' : reason } as const;
};
