import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForUpdate = () => {
  panelSlots.DownloadNewVersion.fill(later(() => import('@/app/deferred'), 'DownloadNewVersion'));
};
