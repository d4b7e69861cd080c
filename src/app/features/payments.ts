import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForPayments = () => {
  panelPlaces.TransactionPanel.fill(later(() => import('@/app/deferred'), 'TransactionPanel'));
};
