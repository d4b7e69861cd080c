import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForEventScreen = () => {
  panelPlaces.HeadToHeadPanel.fill(
    later(() => import('@/event-screen/widgets/HeadToHeadPanel'), 'HeadToHeadPanel'),
  );
  panelPlaces.ShareEvent.fill(later(() => import('@/event-screen/share/ShareEvent'), 'ShareEvent'));
};
