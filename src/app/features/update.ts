import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForUpdate = () => {
  panelPlaces.DownloadNewVersion.fill(later(() => import('@/app/deferred'), 'DownloadNewVersion'));
};
