import { useEffect } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { selectCreatedWithdrawal, selectWithdrawalMethodError } from '../state/selectors';
import { EWithdrawalProblem } from '../state/vocabulary';

/** Tells that a withdrawal wasn't made: one without an answer, or one whose code was refused after its page was left. */
export const useTellNotMade = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const failure = useAppSelector(selectWithdrawalMethodError);

  const navigation = useInject(INavigationServiceTid);
  const isUnclear = useAppSelector((state) => selectCreatedWithdrawal(state).codeFate === 'lost');

  const tell = useEffectEvent(() => {
    const isToldThere = navigation.currentRoute?.name === CommonScreenName.OtpCode;
    if (failure?.code !== EWithdrawalProblem.NotMade && (isToldThere || isUnclear)) return;
    addNotification({ type: 'ERROR', iconName: 'Alert', title: get('withdrawal not made') });
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure, tell]);
};
