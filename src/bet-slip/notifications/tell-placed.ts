import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import type { SubmittedBet } from '../state/state';
import { describeBet } from './describe-bet';

export const tellPlaced = (bet: SubmittedBet, currency?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('the bet has been successfully placed'),
    subtitle: describeBet(bet, currency),
    type: 'SUCCESS',
  });
};
