import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { selectWithdrawalMethodError } from '../state/selectors';
import { EWithdrawalProblem } from '../state/vocabulary';

/** Tells that a withdrawal without an answer wasn't made, also to who has left its page or the app meanwhile. */
export const useTellNotMade = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const failure = useAppSelector(selectWithdrawalMethodError);

  useEffect(() => {
    if (failure?.code !== EWithdrawalProblem.NotMade) return;
    addNotification({ type: 'ERROR', iconName: 'Alert', title: get('withdrawal not made') });
  }, [failure, addNotification, get]);
};
