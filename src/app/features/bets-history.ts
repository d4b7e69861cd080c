import { betsHistoryProviderActions } from '@/bets-history';
import { later } from '@/ui/later';
import { actionEndPlace } from '@/ui/overlays/modal';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForBetsHistory = () => {
  panelPlaces.BetBottomPanel.fill(later(() => import('@/app/rest'), 'BetBottomPanel'));
  panelPlaces.BetsTypes.fill(later(() => import('@/app/rest'), 'BetsTypes'));
  actionEndPlace.fill(betsHistoryProviderActions.unsetCurrentCashout);
};
