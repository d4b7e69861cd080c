import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForResults = () => {
  panelPlaces.SelectChampionship.fill(later(() => import('@/app/deferred'), 'SelectChampionshipContent'));
};
