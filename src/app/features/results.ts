import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForResults = () => {
  panelSlots.SelectChampionship.fill(later(() => import('@/app/deferred'), 'SelectChampionshipContent'));
};
