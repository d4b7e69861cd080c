import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import type { SubmittedBet } from '../state/state';
import { describeBet } from './describe-bet';

/** The bet was sent long ago, and never reached the server. */
export const tellNotPlaced = (bet: SubmittedBet, currency?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('bet not placed'),
    subtitle: describeBet(bet, currency),
    iconName: 'Alert',
    type: 'ERROR',
  });
};
