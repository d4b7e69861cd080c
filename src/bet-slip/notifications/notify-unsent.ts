import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { notifyResult } from './notify-result';

/** Notifies the user that a bet wasn't placed, because there is no internet connection. */
export const notifyUnsent = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  notifyResult(
    {
      title: get('no internet connection'),
      subtitle: get('bet not placed'),
      iconName: 'NoWifi',
      type: 'ERROR',
    },
    outcome,
  );
};
