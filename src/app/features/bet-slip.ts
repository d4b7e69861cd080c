import { makeQuickBet } from '@/bet-slip/quick-bet/make-quick-bet';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import {
  makeSelectIsOutcomeLoading,
  selectBasketOutcomeByKey,
  selectCoefficientStatusOnChanged,
} from '@/bet-slip/selectors/slip';
import { IQuickBetServiceTid } from '@/bet-slip/services/quick-bet-service';
import { basketProviderActions } from '@/bet-slip/state/slice';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { slipPlace } from '@/markets/slip-access/slip-slot';
import { later } from '@/ui/later';
import { panelPlaces } from '@/ui/overlays/panel';
import { outcomesCountPlace } from '@/ui/overlays/snackbar';

export const fillForBetSlip = () => {
  slipPlace.fill({
    selectBasketOutcomeByKey,
    makeSelectIsOutcomeLoading,
    selectCoefficientStatusOnChanged,
    toggleOutcome: (outcome) => store.dispatch(basketProviderActions.addOutcomeToBasket(outcome)),
    getQuickBetSettings: () => container.get(IQuickBetServiceTid),
    makeQuickBet,
  });
  outcomesCountPlace.fill(selectBasketOutcomesLength);
  panelPlaces.FastOrdinar.fill(later(() => import('@/app/deferred'), 'FastOrdinar'));
  panelPlaces.BasketSettings.fill(later(() => import('@/app/deferred'), 'BasketSettingsPanel'));
  panelPlaces.FavoriteAmountPanel.fill(later(() => import('@/app/deferred'), 'FavoriteAmountPanel'));
};
