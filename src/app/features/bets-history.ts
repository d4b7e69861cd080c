import { betsHistoryProviderActions } from '@/bets-history';
import { BetBottomPanel, BetsTypes } from '@/bets-history/panels';
import { actionEndPlace } from '@/ui/overlays/modal';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForBetsHistory = () => {
  panelPlaces.BetBottomPanel.fill(BetBottomPanel);
  panelPlaces.BetsTypes.fill(BetsTypes);
  actionEndPlace.fill(betsHistoryProviderActions.unsetCurrentCashout);
};
