import { container } from '@/core/ioc';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';

/** Tells the user whether a bet was placed. `outcome` is the name of the outcome that the user has bet on. */
export const notifyResult = ({ subtitle, ...message }: IToastNotificationConfig, outcome = '') =>
  container.get(IToastNotificationStoreTid).addNotification({
    ...message,
    subtitle: [outcome, subtitle].filter(Boolean).join('\n'),
    isLasting: true,
  });
