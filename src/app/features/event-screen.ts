import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForEventScreen = () => {
  panelSlots.HeadToHeadPanel.fill(later(() => import('@/app/deferred'), 'HeadToHeadPanel'));
  panelSlots.ShareEvent.fill(later(() => import('@/app/deferred'), 'ShareEvent'));
};
