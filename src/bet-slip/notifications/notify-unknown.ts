import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { notifyResult } from './notify-result';

/** Notifies the user that the result of a bet is unknown, and that the bets history will show it. */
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
