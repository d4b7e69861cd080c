import { useEffect } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import {
  selectCreatedWithdrawalError,
  selectIsWithdrawalAnswerLost,
  selectWithdrawalMethodError,
} from '../state/selectors';
import { balanceProviderActions } from '../state/slice';

/** One message for each code that was refused, and for each answer that got lost. */
export const useTellFailures = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const dispatch = useAppDispatch();
  const failure = useAppSelector(selectWithdrawalMethodError);
  const isRefused = useAppSelector((state) => !!selectCreatedWithdrawalError(state));
  const isLost = useAppSelector(selectIsWithdrawalAnswerLost);

  const tell = useEffectEvent(() => {
    const look = { type: 'ERROR', iconName: 'Alert' } as const;
    if (isLost) addNotification({ ...look, title: get('no internet connection') });
    else if (isRefused)
      addNotification({ ...look, title: get('incorrect code'), subtitle: get('try again') });
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure, tell]);

  useEffect(() => () => void dispatch(balanceProviderActions.createWithdrawalErrorClear()), [dispatch]);
};
