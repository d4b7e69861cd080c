import { container } from '@/core/ioc';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';

/** Notifies the user of the result of a bet. The message begins with the name of the outcome, if given. */
export const notifyResult = ({ subtitle, ...message }: IToastNotificationConfig, outcome = '') =>
  container.get(IToastNotificationStoreTid).addNotification({
    ...message,
    subtitle: [outcome, subtitle].filter(Boolean).join('\n'),
    isLasting: true,
  });
