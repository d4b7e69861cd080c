import { container } from '@/core/ioc';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';

/** Tells what became of a bet, and what it was on if that is given. */
export const tellFate = ({ subtitle, ...message }: IToastNotificationConfig, outcome = '') =>
  container.get(IToastNotificationStoreTid).addNotification({
    ...message,
    subtitle: [outcome, subtitle].filter(Boolean).join('\n'),
    isLasting: true,
  });
