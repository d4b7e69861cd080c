import { betsHistoryProviderActions } from '@/bets-history';
import { later } from '@/ui/later';
import { actionEndSlot } from '@/ui/overlays/modal';
import { panelSlots } from '@/ui/overlays/panel';

export const fillForBetsHistory = () => {
  panelSlots.BetBottomPanel.fill(later(() => import('@/app/deferred'), 'BetBottomPanel'));
  panelSlots.BetsTypes.fill(later(() => import('@/app/deferred'), 'BetsTypes'));
  actionEndSlot.fill(betsHistoryProviderActions.unsetCurrentCashout);
};
