import { betsHistoryProviderActions } from '@/bets-history';
import { later } from '@/ui/later';
import { actionEndPlace } from '@/ui/overlays/modal';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForBetsHistory = () => {
  panelPlaces.BetBottomPanel.fill(
    later(() => import('@/bets-history/card/BetBottomPanel'), 'BetBottomPanel'),
  );
  panelPlaces.BetsTypes.fill(later(() => import('@/bets-history/filters/BetsTypes'), 'BetsTypes'));
  actionEndPlace.fill(betsHistoryProviderActions.unsetCurrentCashout);
};
