import { observer } from 'mobx-react-lite';
import type { EventTournament } from '@/api/models/events';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';
import { HeaderButton } from './HeaderButton';

interface EventBackButtonProps {
  eventLive: boolean;
  eventTournament: Pick<EventTournament, 'id' | 'sportId'>;
}

/** Leads back to the lists, which then stand where the event came from. */
export const EventBackButton = observer(({ eventLive, eventTournament }: EventBackButtonProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { setSportIdLive, setSportIdLine } = useInject(ISportsMenuStoreTid);
  const { setTournamentId } = useInject(ITournamentStoreTid);

  const leave = () => {
    const sportId = String(eventTournament.sportId);
    if (eventLive) {
      setSportIdLive(sportId);
    } else {
      setTournamentId(eventTournament.id);
      setSportIdLine(sportId);
    }
    goBack();
  };

  return <HeaderButton iconName="ChevronLeft" accessibilityLabel={get('back')} onPress={leave} />;
});
