import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { tellFate } from './tell-fate';

/** Notifies the user that the result of a bet is unknown, and that the bets history will show it. */
export const tellUnanswered = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  tellFate(
    {
      title: get('bet unanswered'),
      subtitle: get('desc_bet unanswered'),
      iconName: 'LoaderLine',
      type: 'WARNING',
    },
    outcome,
  );
};
