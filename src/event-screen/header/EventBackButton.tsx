import { observer } from 'mobx-react-lite';
import type { EventTournament } from '@/api/models/events';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { HeaderButton } from '../pieces/HeaderButton';

interface EventBackButtonProps {
  eventLive: boolean;
  eventTournament: Pick<EventTournament, 'sportId'>;
}

/** Goes back to the event lists and selects the event's sport there. */
export const EventBackButton = observer(({ eventLive, eventTournament }: EventBackButtonProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { setSportIdLive, setSportIdLine } = useInject(ISportsMenuStoreTid);

  const leave = () => {
    const setSport = eventLive ? setSportIdLive : setSportIdLine;
    setSport(String(eventTournament.sportId));
    goBack();
  };

  return <HeaderButton iconName="ChevronLeft" accessibilityLabel={get('back')} onPress={leave} />;
});
