import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';

export const tellError = () => {
  const { get } = container.get(ILocalizationServiceTid);
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('title_error'),
    subtitle: get('desc_error'),
    iconName: 'Alert',
    type: 'ERROR',
  });
};
