import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';

/** No answer came, so that nobody knows what became of the bet: the bets history will show it. */
export const tellUnanswered = () => {
  const { get } = container.get(ILocalizationServiceTid);
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('the bet is accepting'),
    subtitle: `${get('the results can be found in')} ${get('the history of bets')}`,
    iconName: 'LoaderLine',
    type: 'WARNING',
  });
};
