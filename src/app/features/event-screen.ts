import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForEventScreen = () => {
  panelPlaces.HeadToHeadPanel.fill(later(() => import('@/app/rest'), 'HeadToHeadPanel'));
  panelPlaces.ShareEvent.fill(later(() => import('@/app/rest'), 'ShareEvent'));
};
