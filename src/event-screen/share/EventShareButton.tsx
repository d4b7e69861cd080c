import { observer } from 'mobx-react-lite';
import type { EventTournament } from '@/api/models/events';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { useInject } from '@/core/ioc';
import { store } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { useGetGroupRelateToSportId } from '@/sports-data/reference/useGetGroupRelateToSportId';
import { BottomPanelTypes, IBottomPanelVMTid, panelContentWith } from '@/ui/overlays/panel';
import { useTransitionContext } from '../pieces/collapse';
import type { PageEvent } from '../pieces/event-fields';
import { HeaderButton } from '../pieces/HeaderButton';
import { IShareEventServiceTid } from './share-event-service';
import { selectSharedOutcomes } from './shared-outcomes';

interface EventShareButtonProps {
  event: PageEvent;
  tournament: EventTournament;
  /** The colour of the event's sport. */
  backgroundColor?: string;
}

export const EventShareButton = observer(({ event, tournament, backgroundColor }: EventShareButtonProps) => {
  const { id: eventId, live: isLive } = event;
  const { name: tournamentName, sportId } = tournament;
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const service = useInject(IShareEventServiceTid);
  const markets = useGetGroupRelateToSportId({ sportId, platform: 'mobile' })?.markets ?? EMPTY_ARRAY;
  const { transition } = useTransitionContext();

  const share = async () => {
    const state = store.getState();
    // Read the odds before taking a picture of the header, because the odds may change in the meantime.
    const outcomes = selectSharedOutcomes(state, eventId, markets);
    const tab = isLive && state.liveEventContainer.layout.tabByEvent[eventId];
    // Take a picture of the page's header, unless the header is collapsed or shows a video. On phones, the video would
    // be a black area in the picture.
    await service.captureViewShot(transition.value === 0 && tab !== EEventTabs.VideoBroadcast);
    const parameters = { tournamentName, backgroundColor, outcomes, eventId, isLive, sportId };
    openPanel({ component: panelContentWith(BottomPanelTypes.ShareEvent, parameters) });
  };

  return (
    <HeaderButton
      iconName="ShareLine"
      accessibilityLabel={get('share')}
      onPress={() => void share().catch(() => {})}
    />
  );
});
