import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { notifyResult } from './notify-result';

/**
 * Tells the user to check the list of bets, because the app doesn't know whether the server has accepted the new bet.
 */
export const notifyUnknown = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  notifyResult(
    {
      title: get('bet unanswered'),
      subtitle: get('desc_bet unanswered'),
      iconName: 'LoaderLine',
      type: 'WARNING',
    },
    outcome,
  );
};
