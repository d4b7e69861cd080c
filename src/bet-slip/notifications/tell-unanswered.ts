import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { tellFate } from './tell-fate';

/** No answer came, so that nobody knows what became of the bet: the bets history will show it. */
export const tellUnanswered = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  const subtitle = `${get('the results can be found in')} ${get('the history of bets')}`;
  tellFate(
    { title: get('the bet is accepting'), subtitle, iconName: 'LoaderLine', type: 'WARNING' },
    outcome,
  );
};
