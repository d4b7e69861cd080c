import { betsHistoryProviderActions } from '@/bets-history';
import { later } from '@/ui/later';
import { actionEndPlace } from '@/ui/overlays/modal';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForBetsHistory = () => {
  panelPlaces.BetBottomPanel.fill(later(() => import('@/app/deferred'), 'BetBottomPanel'));
  panelPlaces.BetsTypes.fill(later(() => import('@/app/deferred'), 'BetsTypes'));
  actionEndPlace.fill(betsHistoryProviderActions.unsetCurrentCashout);
};
