import { observer } from 'mobx-react-lite';
import { useVerificationStatus } from '@/account/verification/verification-status';
import type { ErrorPayload } from '@/api/errors';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid, isScreenAvailable } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { selectIsBankCardNumberValid, selectWithdrawalMethodError } from '../state/selectors';
import { balanceProviderActions } from '../state/slice';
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

const WAYS = {
  verification: { text: 'to verification', screen: CommonScreenName.Verification },
  support: { text: 'write to support', screen: CommonScreenName.LiveChat },
} as const;

interface RefusalHelpProps {
  /** Why the server has refused the withdrawal. By default, the latest error of a withdrawal or its SMS code. */
  refusal?: ErrorPayload;
  /** Called when the user starts to verify their identity. */
  onVerify?: () => void;
}

/**
 * A button that opens the form for verifying the user's identity, or the support chat. Shown if the server has refused
 * a withdrawal because the user is blocked, or for an unknown reason.
 */
export const RefusalHelp = observer(({ refusal, onVerify }: RefusalHelpProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const latestFailure = useAppSelector(selectWithdrawalMethodError);
  const help = findHelp(refusal ?? latestFailure, useVerificationStatus() === 'passed');
  if (!help || !isScreenAvailable(WAYS[help].screen)) return null;
  const { text, screen } = WAYS[help];
  const leave = () => {
    navigate(screen);
    // Clear the error of the refused withdrawal when the user starts to verify their identity. Otherwise, the app would
    // still ask for the verification afterwards.
    if (help !== 'verification') return;
    dispatch(balanceProviderActions.createWithdrawalErrorClear());
    onVerify?.();
  };
  return <Button size="L" type="SECONDARY" text={get(text)} onPress={leave} />;
});
