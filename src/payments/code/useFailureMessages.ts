import { useEffect, useRef } from 'react';
import { useVerificationStatus } from '@/account/verification/verification-status';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';
import {
  selectCreatedWithdrawal,
  selectIsBankCardNumberValid,
  selectWithdrawalMethodError,
} from '../state/selectors';
import { balanceProviderActions } from '../state/slice';
import { findHelp, findMessage } from '../state/withdrawal-failures';

/**
 * Shows a message when the server refuses an SMS code, or when its response is lost. Removes the message if the
 * withdrawal was made after all.
 */
export const useFailureMessages = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification, takeBack } = useInject(IToastNotificationStoreTid);
  const navigation = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const failure = useAppSelector(selectWithdrawalMethodError);
  const isMade = useAppSelector((state) => selectCreatedWithdrawal(state).codeStatus === 'right');
  const isCardImpossible = useAppSelector(selectIsBankCardNumberValid);
  const isVerified = useVerificationStatus() === 'passed';
  const shownMessage = useRef<IToastNotificationConfig>(undefined);

  const showMessage = useEffectEvent(() => {
    const message = findMessage(failure);
    const hasLeft = navigation.currentRoute && navigation.currentRoute.name !== CommonScreenName.OtpCode;
    if (!message || hasLeft) return;
    const { title } = message;
    const isCardToBlame = isCardImpossible && failure?.code === ErrorCode.InvalidRequest;
    const lacksVerification = findHelp(failure, isVerified) === 'verification';
    const reason = lacksVerification ? 'account not verified' : message.subtitle;
    const subtitle = isCardToBlame ? 'invalid card number' : reason;
    const appearance = { type: 'ERROR', iconName: 'Alert' } as const;
    shownMessage.current = { ...appearance, title: get(title), subtitle: subtitle && get(subtitle) };
    addNotification(shownMessage.current);
  });
  useEffect(() => {
    if (failure) showMessage();
  }, [failure, showMessage]);
  useEffect(() => {
    if (isMade && shownMessage.current) takeBack(shownMessage.current);
  }, [isMade, takeBack]);

  useEffect(() => () => void dispatch(balanceProviderActions.createWithdrawalErrorClear()), [dispatch]);
};
