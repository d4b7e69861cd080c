import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForPayments = () => {
  panelSlots.TransactionPanel.fill(later(() => import('@/app/deferred'), 'TransactionPanel'));
};
