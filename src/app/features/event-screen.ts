import { ShareEvent } from '@/event-screen/share/ShareEvent';
import { HeadToHeadPanel } from '@/event-screen/widgets/HeadToHeadPanel';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForEventScreen = () => {
  panelPlaces.HeadToHeadPanel.fill(HeadToHeadPanel);
  panelPlaces.ShareEvent.fill(ShareEvent);
};
