import { useEffect } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { selectIsBankCardNumberValid, selectWithdrawalMethodError } from '../state/selectors';
import { balanceProviderActions } from '../state/slice';
import { findMessage } from '../state/withdrawal-failures';

/** One message for each code that was refused, and for each answer that got lost. */
export const useTellFailures = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const dispatch = useAppDispatch();
  const failure = useAppSelector(selectWithdrawalMethodError);
  const isCardImpossible = useAppSelector(selectIsBankCardNumberValid);

  const tell = useEffectEvent(() => {
    const message = findMessage(failure);
    if (!message) return;
    const { title } = message;
    const isCardToBlame = isCardImpossible && failure?.code === ErrorCode.InvalidRequest;
    const subtitle = isCardToBlame ? 'invalid card number' : message.subtitle;
    const look = { type: 'ERROR', iconName: 'Alert' } as const;
    addNotification({ ...look, title: get(title), subtitle: subtitle && get(subtitle) });
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure, tell]);

  useEffect(() => () => void dispatch(balanceProviderActions.createWithdrawalErrorClear()), [dispatch]);
};
