import { BasketSettings, FastOrdinar, FavoriteAmountPanel } from '@/bet-slip/panels';
import { makeQuickBet } from '@/bet-slip/quick-bet';
import { selectBasketOutcomeByKey, selectCoefficientStatusOnChanged } from '@/bet-slip/selectors/slip';
import { basketProviderActions } from '@/bet-slip/state/slice';
import { store } from '@/core/store';
import { slipPlace } from '@/markets/slip-access/slip-place';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForBetSlip = () => {
  slipPlace.fill({
    selectBasketOutcomeByKey,
    selectCoefficientStatusOnChanged,
    toggleOutcome: (outcome) => store.dispatch(basketProviderActions.addOutcomeToBasket(outcome)),
    makeQuickBet,
  });
  panelPlaces.FastOrdinar.fill(FastOrdinar);
  panelPlaces.BasketSettings.fill(BasketSettings);
  panelPlaces.FavoriteAmountPanel.fill(FavoriteAmountPanel);
};
