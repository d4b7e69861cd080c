import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';

export const notifyOffline = () => {
  const { get } = container.get(ILocalizationServiceTid);
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('no internet connection'),
    subtitle: get('check yours internet connection'),
    iconName: 'NoWifi',
    type: 'ERROR',
  });
};
