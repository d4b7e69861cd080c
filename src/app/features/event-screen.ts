import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForEventScreen = () => {
  panelPlaces.HeadToHeadPanel.fill(later(() => import('@/app/deferred'), 'HeadToHeadPanel'));
  panelPlaces.ShareEvent.fill(later(() => import('@/app/deferred'), 'ShareEvent'));
};
